/*
 * Plays through the growth tabs of a character: levels, releases, gifts, stars with core levels,
 * and skills. Arrange and SetHeld prepare the player's goods on the server, Open goes straight to
 * a tab, and taps carry out a step. The outcome is then read twice, from the server's record
 * through Owned and from the page through Figures. Promised reads the preview and has to be called
 * before the step, while the gains are still on the page. Further tests cover refusals, repeated
 * requests and the ways back from other screens.
 */
using System.Text.RegularExpressions;
using VEM.Server;

namespace VEM.Tests;

public sealed class GrowthTabTests : DetailSceneTestBase
{
    /// <summary>A stone that gives little experience, and one that gives much.</summary>
    static readonly int weakStone = Nourishment.Values.Exp.MinBy(stone => stone.Value).Key,
        strongStone = Nourishment.Values.Exp.Where(stone => ItemTable.Get(stone.Key).Rarity == 4).MaxBy(stone => stone.Value).Key;

    static CharacterGrowth Growth => CharacterGrowth.Values;

    /// <summary>
    /// With both answers remembered, a step that uses up the last materials goes ahead without a
    /// question. The test of that question clears the answer it needs.
    /// </summary>
    public GrowthTabTests()
    {
        Remember(SaveManager.Key.HasSpentAllStones, true);
        Remember(SaveManager.Key.HasSpentAllGifts, true);
    }

    static void Remember(SaveManager.Key answer, bool value) => GameManager.Instance.SaveManager.SetValue(answer, value ? 1 : 0);

    OwnedCharacter Owned(int id) => play.Arrange(call => call.Player.Get<CharacterBook>().Get(id));

    /// <summary>
    /// The tab is given as its distance from Detail, so Detail itself is 0. The first id is the one
    /// shown, and the array may not be empty.
    /// </summary>
    static PreparetionDetailPresenterElementsModel OnTab(CharaSubPresenterType tab, int[] ids) =>
        new((int)CharaSubPresenterType.Detail, ids[0], ids, UnitType.Chara) { TabId = tab - CharaSubPresenterType.Detail };

    void Open(CharaSubPresenterType tab, params int[] ids) => play.GoTo(Presenter.Chara, OnTab(tab, ids));

    /// <summary>
    /// The texts keep their colour tags, which Promised relies on to find the gains.
    /// </summary>
    string[] Figures => [.. play.Find<GrowthStatusView>()!.Object.GetAllInChildren<VEMTextLabel>().Select(label => label.Text)];

    /// <summary>Returns the values after the next step: the current values on the page, with the gains added.</summary>
    string[] Promised() =>
        [
            .. Figures.Select(text =>
                Regex.Replace(text, @"([\d.]+) <color=#0c9442>\+([\d.]+)</color>", gain =>
                    $"{decimal.Parse(gain.Groups[1].Value) + decimal.Parse(gain.Groups[2].Value)}"
                )
            ),
        ];

    /// <summary>
    /// Steps that ask for confirmation need both taps. Plain levelling goes ahead on the first one,
    /// so its tests tap the accept button alone.
    /// </summary>
    void Execute()
    {
        play.Tap("acceptBtn");
        play.Tap("実行");
    }

    /// <summary>
    /// Waits for a celebration, lets the caller look at it while it is up, then sends Back and
    /// gives it 4.5 seconds to go. A celebration that stays longer fails the test.
    /// </summary>
    void Watch<T>(Action<T>? look = null)
        where T : Component
    {
        Assert.True(play.Host.RunUntil(() => play.Find<T>() is not null));
        look?.Invoke(play.Find<T>()!);
        play.Back();
        play.Host.Run(4.5f);
        Assert.Null(play.Find<T>());
    }

    [Fact]
    public void Levels_become_what_the_page_has_previewed_up_to_the_cap_and_a_release_lets_her_go_on()
    {
        play.Arrange(call => call.Grant(Reward.Item(strongStone, 24)));
        Open(CharaSubPresenterType.StrengthenChara, Akari);
        // Nothing has been chosen yet, so there is nothing to accept.
        Assert.False(CanPress("acceptBtn"));
        (int level, int exp) = (Owned(Akari).Level, Owned(Akari).Exp);
        // One weak stone must raise the experience by exactly its value and leave the level alone.
        // A starting level about to end would break this check.
        play.Tap("Plus", near: ItemTable.Get(weakStone).Name);
        play.Tap("acceptBtn");
        play.Host.Run(2);
        Assert.Equal((level, exp + Nourishment.Values.Exp[weakStone]), (Owned(Akari).Level, Owned(Akari).Exp));

        play.Tap("おまかせ");
        string[] promised = Promised();
        // Without a gain in the preview, the comparison after the step would hold even if nothing
        // had happened.
        Assert.NotEqual(promised, Figures);
        play.Tap("acceptBtn");
        play.Host.Run(3);
        Assert.Equal(promised, Figures);
        play.Tap("おまかせ");
        // The second automatic choice fills up to the first cap and no further, and there all
        // three buttons go dead.
        Assert.True(Owned(Akari).Level == Growth.Caps[0] && play.Sees("次のLVまで - -"));
        Assert.DoesNotContain(new[] { "autoBtn", "resetBtn", "acceptBtn" }, CanPress);

        play.Tap(TextManager.GetText(TextType.LIMIT_RELEASE));
        Execute();
        Watch<LevelLimitAnim>();
        // One release is all she can have at this level. The next needs levels that the raised cap
        // first makes possible.
        Assert.False(CanPress("acceptBtn"));
        play.Tap(TextManager.GetText(TextType.STRENGTHEN));
        play.Tap("おまかせ");
        Assert.True(play.Sees($"/{Growth.Caps[1]}") && CanPress("acceptBtn"));
    }

    [Theory]
    [InlineData(CharaSubPresenterType.StrengthenChara, SaveManager.Key.HasSpentAllStones)]
    [InlineData(CharaSubPresenterType.Love, SaveManager.Key.HasSpentAllGifts)]
    public void The_last_materials_are_spent_only_after_a_question_that_is_not_asked_again_after_a_yes(
        CharaSubPresenterType tab,
        SaveManager.Key question
    )
    {
        Remember(question, false);
        int before = Reached();
        Open(tab, Akari);
        // Both rounds see the old sum before they answer. In the second round this also proves
        // that the refusal has spent nothing.
        foreach (string answer in new[] { "いいえ", "はい" })
        {
            play.Tap("おまかせ");
            play.Tap("acceptBtn");
            Assert.Equal(before, Reached());
            play.Tap(answer);
        }
        play.Host.Run(3);
        int reached = Reached();
        Assert.True(reached > before);

        int hers = CharacterTable.Get(Akari).Gifts[^1];
        // Stones and gifts are both granted, so the same lines serve either tab.
        play.Arrange(call => call.Grant(Reward.Item(strongStone, 9), Reward.Item(hers, 9)));
        Open(tab, Akari);
        play.Tap("おまかせ");
        play.Tap("acceptBtn");
        // The sum has risen right after the tap, without a question in between, because the yes
        // was remembered.
        Assert.True(Reached() > reached);

        // Adds the experience of both kinds, so one number rises whichever tab is tested.
        int Reached() => Owned(Akari).AsEntity() is { total_exp: var level, total_love_exp: var love } ? level + love : 0;
    }

    [Fact]
    public void The_third_star_transforms_her_and_core_levels_follow_the_fifth()
    {
        // Jin gets the cost of exactly one step and is stuck after it, while Chitose has pieces
        // for all her steps.
        play.SetHeld(Reward.Item(CharacterTable.Get(Chitose).Piece, 900), Growth.BreakCost(Owned(Jin))!);
        Open(CharaSubPresenterType.LimitBreak, Jin, Chitose);
        Execute();
        Watch<RarityUpAnim>(TellsAGain);
        Assert.True(Owned(Jin).Stars == 3 && !CanPress("acceptBtn"));

        play.Tap("RightArrow");
        Execute();
        // The celebration runs on by itself into the view that presents her new form, which waits
        // for a tap.
        play.Host.Run(12);
        Assert.NotNull(play.Find<GachaCharaGetAnimView>());
        play.Tap("Trigger");
        play.Host.Run(1);
        Assert.True(play.Find<GachaCharaGetAnimView>() is null && HeaderController.IsActive());
        // The page must not promise for the fourth star what only the fifth one unlocks.
        Assert.True(play.Sees("★5で解放"));
        // The five steps are two stars, from 3 to 5, and then three core levels. Each has to show
        // its own celebration.
        for (int step = 0; step < 5; step++)
        {
            Execute();
            Watch<RarityUpAnim>(TellsAGain);
        }
        Assert.Equal((5, 3), (Owned(Chitose).Stars, Owned(Chitose).CoreLevel));
        Assert.True(play.Sees("impossibleText") && !CanPress("acceptBtn"));

        // The way to the shop stays open even when no step is left.
        play.Tap("toShopBtn");
        Assert.Equal(Presenter.Shop, play.Screen);
    }

    /// <summary>
    /// A value that did not rise must be left out of the celebration, not listed with a gain of
    /// zero.
    /// </summary>
    static void TellsAGain(RarityUpAnim celebration) =>
        Assert.DoesNotContain(celebration.Object.GetAllInChildren<VEMTextLabel>(), label => label.Text == "+0");

    [Fact]
    public void Gifts_tell_what_their_levels_have_brought_and_offer_the_story_only_with_an_episode()
    {
        const int lantern = 21008;
        play.Arrange(call => call.Grant(Reward.Item(lantern, 30)));
        Open(CharaSubPresenterType.Love, Akari);
        // With no gift chosen there are no gains to add, so the preview equals the page.
        Assert.Equal(Promised(), Figures);
        play.Tap("bonusBtn");
        int before = Owned(Akari).LoveLevel;
        SceneObject popup = play.Find<PopupCharaLoveBonusView>()!.Object;
        List<LoveBonusListItemView> levels = popup.GetAllInChildren<LoveBonusListItemView>();
        Assert.Equal(10, levels.Count);
        // The list opens scrolled to the character's level.
        float way = levels[0].Place.LocalPosition.Y - levels[before - 1].Place.LocalPosition.Y;
        // Levels count from 1 and rows from 0, so the row of her level is one below it in the
        // list. The content may be up to 25 away from that row.
        Assert.InRange(popup.GetAllInChildren<ScrollArea>().Single().Content.Place.AnchoredPosition.Y - way, -25, 25);
        play.Back();

        play.Tap("Plus", near: ItemTable.Get(lantern).Name);
        play.Tap("贈る");
        play.Host.Run(6);
        // The critical gain is held in hundredths of a percent and divided before it is compared,
        // unlike the gains in HP and attack.
        Assert.True(play.Sees($"クリティカル+{Gain(level => level.Critical) / 100}%") && play.Sees("ストーリーへ"));
        play.Back();

        // Gain reads this variable when it is called, so it must be moved up to sum just the
        // levels of the second gift.
        before = Owned(Akari).LoveLevel;
        play.Tap("おまかせ");
        string[] promised = Promised();
        play.Tap("贈る");
        Watch<LoveBonusAnim>();
        Assert.True(
            play.Sees($"HP+{Gain(level => level.Hp)}%") && play.Sees($"ATK+{Gain(level => level.Attack)}%") && !play.Sees("ストーリーへ")
        );
        play.Back();
        Assert.Equal(promised, Figures);

        // Level numbers are indexes into the table. The level she had is left out and the new one
        // included: from 2 to 4 this adds entries 3 and 4.
        float Gain(Func<CharacterGrowth.LoveLevel, float> value) => Growth.Love[(before + 1)..(Owned(Akari).LoveLevel + 1)].Sum(value);
    }

    /// <summary>
    /// The gap is 2350. With plenty of each, 2 × 1000, 3 × 100 and 5 × 10 close it exactly. Two
    /// weak gifts would end at 2320, so the second case takes 4 × 100 and wastes 50. In the third
    /// the smaller ones can't close the rest even together, so a third strong gift replaces them.
    /// The last falls short with everything and uses it all.
    /// </summary>
    [Theory]
    [InlineData(99, 99, 99, 5, 3, 2)]
    [InlineData(2, 99, 99, 0, 4, 2)]
    [InlineData(2, 3, 99, 0, 0, 3)]
    [InlineData(1, 1, 1, 1, 1, 1)]
    public void The_automatic_gifts_close_the_gap_with_the_weakest_that_can(int weak, int middle, int strong, params int[] chosen)
    {
        var data = new LoveLvUpDataResultEntity
        {
            max_love_lv = 1,
            love_lv_list = [new(), new() { love_lv = 1, start_total_love_exp = 2350 }],
            mtrl_list =
            [
                new() { eff_value = 10, have_count = weak },
                new() { eff_value = 100, have_count = middle },
                new() { eff_value = 1000, have_count = strong },
            ],
        };
        using var unit = new UnitModel();
        var gifts = new CharaDetailLoveModel(data, unit);
        gifts.SetUseCountsAuto();
        Assert.Equal(chosen, gifts.Choice.Materials.Select(gift => gift.GetUseCount()));
    }

    [Fact]
    public void Both_skills_rise_from_one_stock_and_a_locked_one_can_not()
    {
        (int first, int second) = (Owned(Akari).FirstSkillLevel, Owned(Akari).SecondSkillLevel);
        // The stock pays for one level of each skill and nothing more, so both choosers draw on
        // the same goods.
        play.SetHeld(Reward.Sum([.. Growth.SkillCost(first)!, .. Growth.SkillCost(second)!]));
        Open(CharaSubPresenterType.ExSkill, Akari, Ruri);
        play.Tap("Max", near: "FirstChooser");
        play.Tap("Max", near: "SecondChooser");
        // The page lets a choice go beyond the stock and then blocks the accept button. Minus
        // takes that extra level back.
        play.Tap("Plus", near: "SecondChooser");
        Assert.False(CanPress("acceptBtn"));
        play.Tap("Minus", near: "SecondChooser");
        play.Tap("acceptBtn");
        play.Tap("SkillDetails");
        Assert.NotNull(play.Find<PopupSkillDetailView>());
        // The details lie over the confirmation, so this Back must return to it with the choice
        // intact.
        play.Back();
        play.Tap("実行");
        // Both skills share one celebration, with an icon for each.
        Watch<ExSkillStlengthnAnim>(anim =>
            Assert.Equal(2, anim.Object.GetAllInChildren<SkillIconView>().Count(icon => icon.Object.IsActive))
        );
        Assert.Equal((first + 1, second + 1), (Owned(Akari).FirstSkillLevel, Owned(Akari).SecondSkillLevel));

        play.Tap("RightArrow");
        // Ruri's second skill is still locked, so no button of its chooser may react.
        Assert.All(play.Find("SecondChooser")!.GetAllInChildren<VEMButton>(), button => Assert.False(button.interactable));
    }

    [Fact]
    public void A_refused_step_gives_input_back_and_a_locked_quest_tells_its_condition()
    {
        Open(CharaSubPresenterType.LimitRelease, Akari);
        // Takes one of the materials away on the server after the page has loaded. The page still
        // offers the step, and the server refuses it.
        play.Arrange(call => call.Pay(Growth.ReleaseCost(CharacterTable.Get(Akari), done: 0)![0]));
        Execute();
        play.Back();
        // After the refusal the page knows the real stock and no longer offers the step.
        Assert.False(CanPress("acceptBtn"));

        // Without any cleared stage the patrol quests are locked, and the button answers with
        // their condition instead of leaving the page.
        play.Arrange(call => call.Player.Get<MainQuestBook>().Stages = new());
        Open(CharaSubPresenterType.StrengthenChara, Ruri);
        play.Tap("toQuestBtn");
        play.WaitFor(Unlocks.Of(QuestKind.Patrol)!.LockText);
        // The player can go on while the notice is still shown.
        Switch(TextType.LOVE);
        Assert.NotNull(play.Find<CharaDetailLoveView>());
    }

    /// <summary>Opens Akari's detail page from a list in this scene, as a player does.</summary>
    void OpenAkariIn(Presenter scene)
    {
        play.GoTo(scene, scene == Presenter.Quest ? WayTo(StageId(2, 2)) : null);
        play.Hold("charas");
        // Where she stands in the team is not known here, so the walk goes on until she appears.
        // Five turns at most keep a missing character from looping forever.
        for (int turn = 0; turn < 5 && View.PortraitId != Akari; turn++)
            play.Tap("RightArrow");
        Assert.Equal(Akari, View.PortraitId);
    }

    /// <summary>
    /// The search is tied to the detail window, so the same word elsewhere on the screen is not
    /// tapped.
    /// </summary>
    void Switch(TextType tab) => play.Tap(TextManager.GetText(tab), near: "WindowRoot");

    [Theory]
    [InlineData(Presenter.Team)]
    [InlineData(Presenter.Quest)]
    public void A_team_sees_what_its_member_has_become_and_the_exchange_leads_back_to_her_tab(Presenter scene)
    {
        play.Arrange(call => call.Grant(Reward.Item(strongStone, 9)));
        OpenAkariIn(scene);
        Switch(TextType.STRENGTHEN);
        play.Tap("おまかせ");
        play.Tap("acceptBtn");
        play.Host.Run(3);
        // The release is possible because the levels just bought have brought her to her cap.
        Switch(TextType.LIMIT_RELEASE);
        Execute();
        Watch<LevelLimitAnim>();
        Switch(TextType.CORE_LV_STRENGTH);
        play.Tap("toShopBtn");
        Assert.Equal(Presenter.Shop, play.Screen);
        play.Back();
        play.Back();
        Assert.Equal((scene, Akari), (play.Screen, View.PortraitId));
        // The tab from which she went to the shop is open again, not the status page.
        Assert.NotNull(play.Find<CharaDetailLimitBreakView>());
        play.Back();
        Assert.Null(play.Find<DetailView>());
        // The team must show the power she has now, after levels and release, not the one it was
        // opened with.
        Assert.Contains($"{play.Arrange(call => call.Describe(call.Player.Get<CharacterBook>().Get(Akari))).power}", play.Texts);
    }

    [Theory]
    [InlineData(Presenter.Team)]
    [InlineData(Presenter.Quest)]
    public void The_quests_for_materials_lead_back_to_a_members_tab_and_that_to_her_team(Presenter scene)
    {
        ClearChapter(2);
        HearAllNews();
        OpenAkariIn(scene);
        foreach (TextType tab in new[] { TextType.STRENGTHEN, TextType.EX_STRENGTHEN, TextType.LIMIT_RELEASE })
        {
            Switch(tab);
            string[] page = PageTexts();
            play.Tap("toQuestBtn");
            // For a team inside a quest the screen's name does not change, so the missing detail
            // page is what proves that the button has led away.
            Assert.True(play.Screen == Presenter.Quest && play.Find<DetailView>() is null, play.Describe());
            play.Back();
            Assert.Equal((scene, Akari), (play.Screen, play.Find<DetailView>()?.PortraitId));
            // Comparing all texts covers the numbers as well as the choice of tab.
            Assert.Equal(page, PageTexts());
        }
        play.Back();
        Assert.True(play.Screen == scene && play.Sees("charas"), play.Describe());

        string[] PageTexts() => [.. View.WindowRoot.GetAllInChildren<Label>(activeOnly: true).Select(label => label.Text)];
    }

    [Fact]
    public void A_tab_asks_again_only_after_a_step_or_a_walk_and_she_keeps_her_form()
    {
        Open(CharaSubPresenterType.LimitRelease, Akari, Ruri);
        play.Tap("衣装切替");
        Listen();
        Switch(TextType.STRENGTHEN);
        Switch(TextType.LIMIT_RELEASE);
        Switch(TextType.STRENGTHEN);
        // Three switches cause one request: the release tab was loaded on opening, and the last
        // visit to the strengthening tab uses what the first one fetched.
        Assert.Equal([ApiName.UnitStrengthenDetail], asked);
        Assert.False(((CharaDetailView)View).Transformed);

        // First a walk to Ruri, then a step in levels. Either makes the other tab's data stale,
        // while the open tab has just been renewed.
        foreach (string[] taps in new[] { ["RightArrow"], new[] { "おまかせ", "acceptBtn" } })
        {
            Array.ForEach(taps, button => play.Tap(button));
            play.Host.Run(3);
            // The requests of the walk or step itself are dropped once they have finished, so just
            // those of the switches are counted.
            asked.Clear();
            Switch(TextType.LIMIT_RELEASE);
            Switch(TextType.STRENGTHEN);
            Assert.Equal([ApiName.LvLimitData], asked);
        }
    }

    [Fact]
    public void A_refused_tab_leaves_the_one_before_and_in_a_walk_gives_way_to_the_status()
    {
        Open(CharaSubPresenterType.StrengthenChara, Akari, Ruri);
        Refuse(ApiName.LoveLevelData);
        Switch(TextType.LOVE);
        play.Back();
        // The old tab must still work and not merely be visible, so a choice is made on it.
        play.Tap("おまかせ");
        Assert.True(play.Find<CharaDetailStrengthenView>() is not null && CanPress("acceptBtn"));

        Refuse(ApiName.UnitStrengthenDetail);
        play.Tap("RightArrow");
        play.Back();
        // In a walk the new character has no earlier tab to fall back on, so the refusal leaves
        // Ruri on her status page.
        Assert.True(View.PortraitId == Ruri && play.Find<CharaDetailStatusView>() is not null);
    }

    [Fact]
    public void A_held_plus_goes_on_adding_and_the_last_release_leaves_only_a_text()
    {
        Open(CharaSubPresenterType.StrengthenChara, Akari);
        (int level, int exp) = (Owned(Akari).Level, Owned(Akari).Exp);
        play.Hold("Plus", near: ItemTable.Get(weakStone).Name);
        play.Tap("acceptBtn");
        play.Host.Run(3);
        // More than one stone must have gone in. A new level also counts as proof, since the
        // experience shown beside it may then be smaller than before.
        Assert.True(Owned(Akari).Level > level || Owned(Akari).Exp > exp + Nourishment.Values.Exp[weakStone]);

        // All releases are set as done before the page opens, because the page takes its state
        // from what it loads.
        play.Arrange(call => call.Player.Get<CharacterBook>().Get(Ruri).Releases = CharaDetailLimitReleaseView.MarkCount);
        Open(CharaSubPresenterType.LimitRelease, Ruri);
        Assert.True(play.Sees("impossibleText") && !play.Sees("acceptBtn") && !play.Sees("toQuestBtn"));
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_tab()
    {
        int[] ids = [Akari, Ruri];
        // Sends 300 taps through the page and then demands proof that it still works: the roster
        // must come up, and the gift tab must open from there. Elements is a function, so a fresh
        // model of the tab can be made for each opening.
        new Walk(play, Presenter.Chara) { Elements = () => OnTab(CharaSubPresenterType.StrengthenChara, ids) }.Take(taps: 300, proof: () =>
        {
            play.WaitFor("filterBtn");
            Open(CharaSubPresenterType.Love, ids);
        });
    }
}
