/*
 * Plays the profile screen: name, comment, birthday, player ID, favourite character and frame. The
 * constructor opens the screen, so each test starts on it; most steps go through popups, and
 * Stored then shows what the server has kept. Notices that vanish by themselves are checked with
 * AssertTold, which lets them go before the next tap. One test builds the favourite popup's model
 * directly, without playing it.
 */
using VEM.Profile;
using VEM.Server;

namespace VEM.Tests;

public sealed class ProfileTests : PeopleTestBase
{
    const string Forbidden = "禁止文字が含まれているため変更できませんでした";

    public ProfileTests() => Open(Presenter.Profile);

    ProfileBook Stored => play.Player.Get<ProfileBook>();

    /// <summary>
    /// The rows' buttons share the name statusButtons, so the right one is reached through the
    /// parent of the row's text.
    /// </summary>
    void PressStatus(string row) => Tap(play.Find(row)!.Parent!.Child("statusButtons")!);

    [Fact]
    public void A_name_is_composed_refused_corrected_and_shown_as_typed()
    {
        PressStatus("プレイヤー名");
        Assert.False(CanPress("変更する"));
        // A full-width space alone does not count as a name, so the button stays disabled.
        Enter("　");
        Assert.False(CanPress("変更する"));
        Enter("運営");
        Tap("変更する");
        AssertTold(Forbidden);

        // The backslash and the emoji are dropped, while the tag stays as plain text: the field
        // holds <b>, three characters.
        Enter(@"<b>\😀");
        Tap("input");
        Field.Compose("ゆうしゃ");
        var field = (TextField)Field;
        // Text that is still being composed shows in the label but is not yet part of the field's
        // text.
        Assert.Equal(("<b>", true), (field.Text, field.Label.Text.Contains("ゆうしゃ")));
        Field.Type("勇者");
        Field.Compose("あいうえおかきくけこ");
        // The tap on the button also commits the ten characters still being composed. The name
        // holds 12: three for <b>, two for 勇者, which leaves room for seven of them.
        Tap("変更する");
        AssertSees("プレイヤー名を変更しました");
        Tap("閉じる");
        Assert.Equal(("<b>勇者あいうえおかき", 0), (Stored.Name, PopupController.GetPopupLength()));
        Assert.Equal(Stored.Name, RepositoryClient.Envelope!.user_data.user_nm);
    }

    [Fact]
    public void A_comment_is_broken_after_twenty_and_outlasts_a_refusal()
    {
        Tap("commentButton");
        Tap("input");
        Field.Type("！");
        Assert.True(CanPress("変更する"));
        Enter("");
        Tap("input");
        // Of 45 characters the field keeps 40. They are saved as two lines of 20, and the line
        // break is not counted in 40/40.
        Field.Type(new string('あ', 45));
        // A full field ignores further text, even at its beginning, instead of cutting off its end.
        Field.Key(EditKey.Home);
        Field.Type("い");
        AssertSees("40/40 文字");
        Refused = ApiName.ProfileCommentChange;
        Tap("変更する");
        Tap("閉じる");
        Refused = null;
        // Sends again without typing anything, so the popup must have kept the text through the
        // refusal.
        Tap("変更する");
        Tap("閉じる");
        Assert.Equal($"{new string('あ', 20)}\n{new string('あ', 20)}", Stored.Comment);
        AssertSees(Stored.Comment);
    }

    /// <summary>
    /// Calls back at once with an empty result, which stands for an inspection that could not be
    /// carried out.
    /// </summary>
    sealed class FailingInspector : KavGamesStoreSdk
    {
        public override void Inspection(InspectionParameter parameter, Action<KavInspectionResult> callback) => callback(new([]));
    }

    [Fact]
    public void A_failed_inspection_is_a_refusal()
    {
        KavGamesStoreSdkManager.Instance.SDK = new FailingInspector();
        Tap("commentButton");
        Enter("こんにちは");
        Tap("変更する");
        AssertTold(Forbidden);
        // The refusal comes before the server is asked, so no request to change the comment may be
        // among the calls.
        Assert.DoesNotContain(ApiName.ProfileCommentChange, calls);
        Tap("キャンセル");
    }

    [Fact]
    public void The_birthday_is_set_once()
    {
        PressStatus("誕生日");
        // The month is typed as a full-width digit and is accepted. It also survives the refusal
        // of 30 February, so that only the day has to be corrected.
        Enter("２", "month_input");
        Enter("30", "day_input");
        Tap("設定する");
        AssertTold("無効な誕生日のため設定できませんでした");
        Enter("29", "day_input");
        Tap("設定する");
        Tap("閉じる");
        // Once the birthday is set, its button is gone, and it cannot be changed again.
        Assert.False(play.Find("2月29日")!.Parent!.Child("statusButtons")!.IsActive);
    }

    [Fact]
    public void The_id_is_copied_and_the_chosen_favourite_is_lent()
    {
        string? copied = null;
        play.Host.Loop.Clipboard.Copied += text => copied = text;
        PressStatus("100 000 001");
        AssertTold("プレイヤーIDをコピーしました");
        // The ID is copied without the spaces that the screen shows.
        Assert.Equal("100000001", copied);

        var chosen = play.Player.Get<CharacterBook>().Characters.MaxBy(owned => owned.Id)!.Who;
        Tap("変更");
        Tap("choice", near: chosen.Name);
        Tap("戦闘服");
        Tap("フレーム");
        Tap("choice", near: FrameTable.Find(3)!.Name);
        // Tapping frame 8 opens its details instead of choosing it, so frame 3 remains the choice
        // that is saved.
        Tap("choice", near: FrameTable.Find(8)!.Name);
        AssertSees("フレーム詳細");
        Tap("閉じる");
        Tap("所持のみ");
        Assert.DoesNotContain("未所持", play.Texts);
        Tap("変更する");
        Assert.Equal((chosen.Id, 2, 3), (Stored.Favorite, Stored.FavoriteForm, Stored.Frame));

        play.Hold("rentalChara");
        play.Settle();
        Assert.NotNull(play.Find<CharaDetailView>());
        AssertSees(chosen.Name);
        play.Back();
        Tap("変更");
        Tap("フレーム");
        Tap("choice", near: "フレームなし");
        Tap("変更する");
        // Saving without a frame stores 0 and leaves the character and her form as they were.
        Assert.Equal((chosen.Id, 2, 0), (Stored.Favorite, Stored.FavoriteForm, Stored.Frame));
    }

    [Fact]
    public void A_pasted_text_ends_where_the_name_will()
    {
        PressStatus("プレイヤー名");
        Tap("input");
        // A paste of 5000 characters is cut to the 12 that a name may have.
        Field.Type(new string('あ', 5000));
        AssertSees("12/12 文字");
    }

    [Fact]
    public void A_choice_without_the_favourite_and_without_frames_keeps_her()
    {
        // The data holds no list of characters or frames. The rows are then empty, but the unit
        // must still be the profile's favourite, and the frame null instead of an error.
        var profile = new ProfileDataModel(new() { profile_unit = { unit_id = Akari, unit_illust_id = Akari } });
        var choice = new PopupProfileFavoriteListModel(new() { is_release_icon_frame = 1 }, profile);
        choice.FavoriteTabs.SetSelectedTabValue(1);
        Assert.Empty(choice.Rows);
        Assert.Equal((Akari, null), (choice.Unit.GetIdValue(), choice.Frame));
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_profile() => new Walk(play, Presenter.Profile).Take(taps: 200, proof: () =>
        {
            play.Tap("変更");
            play.WaitFor("お気に入り設定");
            play.Back();
        });
}
