using System.Text.Json;
using VEM.Battle;
using VEM.Server;

namespace VEM.Tests;

public sealed class PictureBookTests : DetailSceneTestBase
{
    const string Top = "なかまの声と、晴れすがた";

    static readonly string victory = Tables
        .Read<JsonElement[]>("World/BookVoices")
        .Single(voice => voice.GetProperty("number").GetInt32() == 37)
        .GetProperty("name")
        .GetString()!;

    void Open(string volume)
    {
        play.GoTo(Presenter.PictureBook);
        play.Tap(volume);
    }

    void OpenProfile(int id) =>
        play.GoTo(Presenter.PictureBook, new PictureBookPresenterElementsModel(PictureBookRootSubPresenterType.Profile, id));

    void HasRead(params int[] episodes) => play.Arrange(call => call.Player.Get<StoryBook>().Read.UnionWith(episodes));

    [Fact]
    public void The_home_menu_leads_to_a_profile_and_the_back_key_all_the_way_home()
    {
        Server.Character demon = CharacterTable.All.First(who => who.Camps[0] == Camp.Demon);
        play.GoTo(Presenter.Home);
        foreach (string next in new[] { "homeBtns", "図鑑", "Unit", "魔族", demon.Name, "カード" })
            play.Tap(next);
        foreach (string shown in new[] { demon.Profile.Text, "ボイス", demon.Name, Top })
        {
            Assert.Contains(shown, play.Texts);
            play.Back();
        }
        Assert.Equal(Presenter.Home, play.Screen);
        play.WaitFor("メニュー");
    }

    [Fact]
    public void The_detail_leads_to_her_profile_and_back_to_her()
    {
        OpenInRoster(UnitType.Chara, Ruri, Akari);
        play.Tap("図鑑");
        Assert.Equal((Presenter.PictureBook, Ruri), (play.Screen, View.PortraitId));
        play.Tap("RightArrow");
        play.Back();
        Assert.Equal((Presenter.Chara, Ruri), (play.Screen, View.PortraitId));
    }

    [Fact]
    public void Two_quick_presses_of_the_back_key_only_close_a_large_portrait()
    {
        OpenProfile(Akari);
        play.Tap("拡大");
        play.WaitFor("リセット");
        play.Host.Loop.Input.ReportBackKey();
        play.Host.Run(0.3);
        play.Back();
        Assert.True(play.Sees("拡大"), play.Describe());
    }

    [Fact]
    public void Somebody_whom_the_book_does_not_know_leads_to_the_list()
    {
        OpenProfile(42);
        play.WaitFor("神族");
    }

    [Theory]
    [InlineData(Presenter.Home)]
    [InlineData(Presenter.Chara)]
    public void A_refused_book_leads_back_to_where_the_player_came_from(Presenter from)
    {
        if (from == Presenter.Chara)
            OpenInRoster(UnitType.Chara, Ruri, Akari);
        else
        {
            play.GoTo(from);
            play.Tap("homeBtns");
        }
        play.Refuse(ApiName.PictureBookList, "準備中です");
        play.Tap("図鑑");
        play.WaitFor("準備中です");
        play.Tap("閉じる");
        Assert.Equal(from, play.Screen);
    }

    [Fact]
    public void The_arrows_go_round_the_camp_and_a_tab_that_is_left_is_seen_once()
    {
        play.Arrange(call => call.Player.Get<CollectionBook>().Voices.Clear());
        OpenProfile(Akari);
        Listen();
        Assert.True(play.Sees("m_NewIcon"));
        play.Tap("LeftArrow");
        Assert.Equal(CharacterTable.All.Last(who => who.Camps[0] == Camp.Human).Id, View.PortraitId);
        play.Tap("RightArrow");
        Assert.False(play.Sees("m_NewIcon"));
        Assert.Contains($"vo_c{Akari}_0003", play.Player.Get<CollectionBook>().Voices);
        asked.Clear();
        play.Tap("演出");
        Assert.Empty(asked);
    }

    [Fact]
    public void A_voice_marks_its_row_while_it_is_heard_and_a_locked_one_is_silent()
    {
        OpenProfile(Akari);
        play.Tap("ホームで聞くと解放", near: victory);
        Assert.False(SoundManager.Instance.IsPlayVoice(0));
        play.Tap(victory);
        Assert.True(SoundManager.Instance.IsPlayVoice(0) && play.Sees("playing"));
        play.Host.Run(5);
        Assert.False(play.Sees("playing"));
    }

    [Theory]
    [InlineData("通常攻撃1")]
    [InlineData("通常攻撃2")]
    [InlineData("EXスキル")]
    [InlineData("変身シーン")]
    public void A_direction_takes_the_place_of_the_profile_and_gives_it_back(string direction)
    {
        OpenProfile(Akari);
        play.Tap("演出");
        play.Tap(direction);
        if (direction == "変身シーン")
        {
            play.WaitFor("tapHint");
            Assert.False(play.Sees("ボイス"));
            play.Tap("Trigger");
        }
        play.Host.Run(3);
        Assert.Null(play.Find<EffectCutinManager>());
        play.Tap("ボイス");
        Assert.True(play.Sees(victory) && play.Sees("ホーム"));
    }

    [Fact]
    public void A_kind_with_fewer_phases_begins_anew_and_a_hold_opens_its_detail()
    {
        Open("Equip");
        var page = play.Find<PictureBookEquipView>()!;
        var book = (PictureBookListRepository)RepositoryClient.Get(ApiName.PictureBookList)!;
        List<EquipDataModel> kinds = [.. new PictureBookListModel(book.result).EquipPartModelList.SelectMany(part => part.DataModels)];
        page.UpdateStatus(kinds.First(kind => kind.MaxResonanceCount > 0), phase: 0);
        play.Tap("LeftArrow");
        Assert.Contains("覚醒強化", play.Texts);
        play.Tap("IconView");
        Assert.Equal(0, page.Pages.Phase);
        play.Tap("RightArrow");
        play.Tap("IconView");
        Assert.Equal(1, page.Pages.Phase);
        play.Hold("IconView");
        play.WaitFor("装備詳細");
    }

    [Fact]
    public void The_viewer_goes_round_the_stills_that_were_read_and_only_an_opened_tab_is_seen()
    {
        HasRead(10103, 10303, 100100102);
        Open("Album");
        Assert.Contains("3/7", play.Texts);
        Assert.Equal([1, 3, 7], play.Player.Get<CollectionBook>().Stills.Order());
        play.Tap("m_NewIcon");
        play.WaitFor("LeftArrow");
        play.Tap("LeftArrow");
        play.Host.Run(1);
        play.Back();
        play.Host.Run(1);
        play.Tap("Orvane");
        Assert.Contains(101, play.Player.Get<CollectionBook>().Stills);
        play.Tap("m_NewIcon");
        play.WaitFor("m_CloseButton");
        Assert.False(play.Sees("LeftArrow"));
    }

    [Fact]
    public void Every_voice_and_every_still_of_the_book_exists()
    {
        play.GoTo(Presenter.PictureBook);
        PictureBookListEntity book = ((PictureBookListRepository)RepositoryClient.Get(ApiName.PictureBookList)!).result;
        IEnumerable<string> voices =
            from camp in book.unit_book_list
            from unit in camp.unit_list
            from voice in unit.voice_list
            select new VoiceModel().SetVoiceId(voice.voice_id, -1).GetPath();
        IEnumerable<string> stills =
            from album in book.album_book_list
            from still in PictureBookHistoryModel.Of(album).StillData
            from path in new[] { still.StillPath, (still with { IsGet = true }).ThumbnailPath }
            select path;
        Assert.All(voices.Concat(stills), path => Assert.True(AssetManager.AssetExists(path), path));
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen()
    {
        HasRead(10103, 10303);
        new Walk(play, Presenter.PictureBook).Take(taps: 800, proof: ReachTop);

        void ReachTop()
        {
            for (int step = 0; step < 20 && !play.Sees(Top); step++)
            {
                if (Array.Find(["UiRedisplayBtn", "maximizeCloseButton", "m_CloseButton", "Trigger"], play.Sees) is { } way)
                    play.Tap(way);
                else
                    play.Back();
                play.Host.Run(1);
            }
            play.Tap("Equip");
            play.WaitFor("初期ステータス");
        }
    }
}
