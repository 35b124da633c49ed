/*
 * Drives the detail page of a character through taps, holds and drags, and compares it with what
 * the server tells about her. Most tests open the page from the roster with a list of ids, whose
 * first is shown and through which the arrows walk. Others open it from a team or a quest and
 * check that Back finds the opener again. A few need no scene and check the walk's arithmetic and
 * the texts of the profile card directly.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class CharaDetailTests : DetailSceneTestBase
{
    /// <summary>
    /// Expected texts and numbers come from the server's own description, so they stay right when
    /// the character tables change.
    /// </summary>
    UnitEntity Told(int id) => play.Arrange(call => call.Describe(call.Player.Get<CharacterBook>().Get(id)));

    /// <summary>
    /// From 9 a step forward leads to 3, and from 3 a step back leads to 9. An id that is not in
    /// the list, such as 4, enters it at the first id going forward and at the last going back.
    /// </summary>
    [Theory]
    [InlineData(5, 1, 9)]
    [InlineData(9, 1, 3)]
    [InlineData(3, -1, 9)]
    [InlineData(4, 1, 3)]
    [InlineData(4, -1, 9)]
    public void The_ends_of_a_list_meet(int from, int dir, int to) =>
        Assert.Equal(to, CharaDetailUtility.GetNextUnitId(from, [3, 5, 9], dir));

    [Fact]
    public void Portrait_page_tabs_and_buttons_follow_a_walk_past_the_end()
    {
        OpenInRoster(UnitType.Chara, Akari, Ruri);
        Assert.True(play.Sees("コア強化") && play.Sees("覚醒ゲージ") && play.Sees($"{Told(Akari).power}"));
        play.Tap("衣装切替");
        Assert.False(((CharaDetailView)View).Transformed);

        // Listening starts after the page has loaded, so the list holds just the requests of the
        // walk.
        Listen();
        // Akari is the first of two, so the step back goes past the end and reaches Ruri. The form
        // switched off for Akari is on again for Ruri.
        play.Tap("LeftArrow");
        Assert.Equal([ApiName.UnitDetail], asked);
        Assert.Equal((Ruri, true), (View.PortraitId, ((CharaDetailView)View).Transformed));
        Assert.True(play.Sees("限界突破") && !play.Sees("覚醒ゲージ") && play.Sees($"{Told(Ruri).power}"));
        Assert.Contains(play.Texts, text => text.Contains($"【{Told(Ruri).unique_skill_data[1].unlock_condition}】"));
        StrengthenFlagEntity steps = Told(Ruri).strengthen_flag_list;
        int badges = View.WindowRoot.GetAllInChildren<Image>(activeOnly: true).Count(image => image.Object.Name == "badge");
        // The flags are numbers, so their sum is the count of badges that must be active.
        Assert.Equal(steps.ex_skill_stren_flag + steps.lv_limit_flag + steps.limit_break_flag, badges);
    }

    [Fact]
    public void A_refused_neighbour_leaves_her_standing_and_a_refused_detail_the_roster()
    {
        OpenInRoster(UnitType.Chara, Akari, Ruri);
        Refuse(ApiName.UnitDetail);
        play.Tap("RightArrow");
        // This Back takes away the notice of the refusal. The page with Akari is still there, and
        // the next Back leaves it for the roster.
        play.Back();
        Assert.Equal(Akari, View.PortraitId);
        play.Back();
        play.Tap(Told(Ruri).character_name);
        play.Back();
        play.WaitFor("filterBtn");
    }

    [Fact]
    public void The_guide_shows_once_and_the_popups_give_the_page_back()
    {
        // The constructor of the base class has marked this guide as read, so it is cleared before
        // the page opens.
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.CharaDetailStatus, false);
        OpenInRoster(UnitType.Chara, Akari);
        Assert.NotNull(play.Find<PopupSubTutorialView>());
        play.Back();
        // With a single id there is nobody to walk to, and the arrows are hidden.
        Assert.False(play.Sees("RightArrow"));
        UnitEntity akari = Told(Akari);
        foreach (
            (string button, string text) in new[]
            {
                ("SkillButton", akari.skill_data[0].skill_detail),
                ("覚醒ゲージ", akari.specific_gauge_data.specific_detail!.Split('\n')[0]),
                ("カード", akari.profile),
            }
        )
        {
            play.Tap(button);
            // This looks for a label that equals the text as a whole, which is why just the first
            // line of the gauge's description is taken above.
            Assert.Contains(text, play.Texts);
            play.Back();
        }
        play.Tap("切り替え");
        play.WaitFor("状態異常耐性");
    }

    [Fact]
    public void The_large_portrait_is_dragged_and_comes_back_to_its_place()
    {
        OpenInRoster(UnitType.Chara, Akari);
        Vector3 home = View.PortraitRoot.LocalPosition;
        play.Host.Drag(new Vector2(-400, 100), new Vector2(-300, 100));
        // In its normal size the portrait does not follow a drag.
        Assert.Equal(home, View.PortraitRoot.LocalPosition);

        play.Tap("拡大");
        play.WaitFor("リセット");
        Vector3 large = View.PortraitRoot.LocalPosition;
        Assert.False(HeaderController.IsActive());
        play.Host.Drag(Vector2.Zero, new Vector2(200, 0));
        // The portrait may fall up to 50 behind the 200 of the drag, but may not run ahead of it.
        Assert.InRange(View.PortraitRoot.LocalPosition.X - large.X, 150, 200);
        play.Tap("リセット");
        // Reset leads back to the place of the enlarged portrait, not to its place on the page.
        Assert.Equal(large, View.PortraitRoot.LocalPosition);
        play.Tap("非表示");
        Assert.False(play.Sees("maximizeCloseButton"));
        play.Tap("UiRedisplayBtn");
        play.Tap("maximizeCloseButton");
        play.Host.Run(0.5);
        Assert.Equal(home, View.PortraitRoot.LocalPosition);
        Assert.True(HeaderController.IsActive() && play.Sees("ホーム"));
        // Once the portrait is small again, its card must have let go of the data it was drawn
        // from.
        Assert.Null(View.Portrait.Card!.RenderComp!.Data);
    }

    [Fact]
    public void A_held_piece_asks_for_its_strengthening_and_an_empty_slot_for_the_list()
    {
        OpenInRoster(UnitType.Chara, Ruri, Akari);
        // Holding the ornament slot leaves the page for the equipment list. Back must then restore
        // both Ruri and the list of ids, which the step to Akari proves.
        play.Hold("Ornaments");
        Assert.Equal(
            EquipSubPresenterType.EquipList,
            ((EquipPresenterElementsModel)SceneController.CurrentPresenter!.PresenterElementsModel!).SubPresenter
        );
        play.Back();
        Assert.Equal(Ruri, View.PortraitId);
        play.Tap("RightArrow");
        Assert.Equal(Akari, View.PortraitId);
    }

    [Theory]
    [InlineData(Presenter.Team, false)]
    [InlineData(Presenter.Team, true)]
    [InlineData(Presenter.Quest, false)]
    [InlineData(Presenter.Quest, true)]
    public void A_members_detail_leads_back_to_its_opener_also_after_another_screen(Presenter scene, bool fromList)
    {
        // A quest needs the way to a stage before it has a team to show, while the team screen
        // opens without one.
        play.GoTo(scene, scene == Presenter.Quest ? WayTo(StageId(2, 2)) : null);
        if (fromList)
        {
            play.Tap("charas");
            play.Hold(Told(Ruri).character_name, near: "list");
        }
        else
        {
            play.Hold("charas");
        }
        int shown = View.PortraitId;
        // One step before the detour and one step back after it meet at the first member only if
        // the page has kept both its place and its list.
        play.Tap("RightArrow");
        LeaveAndReturn();
        play.Tap("LeftArrow");
        Assert.Equal(shown, View.PortraitId);
        play.Back();
        Assert.Equal(scene, play.Screen);
        // The filter button belongs to the list of units, so it tells whether Back has reopened
        // that list or the bare team.
        Assert.Equal(fromList, play.Sees("filterBtn"));
        Assert.Null(play.Find<DetailView>());
    }

    [Fact]
    public void Every_card_has_all_its_entries_and_its_pictures()
    {
        play.Arrange(call => call.Grant([.. CharacterTable.All.Select(who => Reward.Character(who.Id))]));
        // The ids have the order of the table, so each step to the right brings the character of
        // the next turn. The last step wraps round to the first.
        OpenInRoster(UnitType.Chara, [.. CharacterTable.All.Select(who => who.Id)]);
        foreach (Server.Character who in CharacterTable.All)
        {
            play.Tap("カード");
            Assert.Contains(who.Profile.Text, play.Texts);
            Assert.DoesNotContain(play.Find<PopupPicturebookProfileView>()!.Object.GetAllInChildren<Label>(), label => label.Text == "");
            play.Back();
            play.Tap("RightArrow");
        }
    }

    /// <summary>
    /// The sizes fit 300 divided by the number of characters, cut to a whole number and at most 30:
    /// 12 characters give 25. The third name counts as 11 and gives 27, since the reading inside
    /// the style tag is left out. An empty name keeps 30.
    /// </summary>
    [Theory]
    [InlineData("あいうえおかきくけこ", 30)]
    [InlineData("あいうえおかきくけこさし", 25)]
    [InlineData("あいうえお<style=Caption>よみがなよみがな</style>かきくけこさ", 27)]
    [InlineData("", 30)]
    public void A_long_name_on_a_card_gets_smaller(string name, int size) =>
        Assert.Equal(size, new PopupPicturebookProfileModel(new UnitProfileCardModel { FullName = name }).NameSize);

    [Fact]
    public void A_card_of_an_unknown_school_has_no_year()
    {
        var card = new PopupPicturebookProfileModel(
            new UnitProfileCardModel
            {
                Affiliation = 9,
                SchoolYear = 2,
                Club = "茶道部",
            }
        );
        // The unknown school also drops the year that was set, while the club is still shown.
        Assert.Equal(("無所属", "茶道部", "", ""), (card.Grade, card.Position, card.Sign, card.Camp));
    }
}
