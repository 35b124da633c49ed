/*
 * Raises a sister's skills and releases her ability through the page, then compares what the page
 * shows with what the server stores. The constructor notes the starting levels in support and
 * active and sets the stock to the price of one step. Tests that need more set the stock again
 * before opening the page, since it shows the stock it was loaded with. Hers reads the sister from
 * the server at each access, so it tells the level after a purchase while the two fields keep the
 * one before.
 */
using SkiaSharp;
using VEM.Server;

namespace VEM.Tests;

/// <summary>
/// Tests of the detail page of a sister whose two skills are half raised. The player's scrolls are enough for the next step of one skill,
/// but not of both.
/// </summary>
public sealed class SisterDetailTests : DetailSceneTestBase
{
    const int Complete = Mariela;
    const int Halfway = Noetta;
    const string CompleteText = "すべての強化が完了しています";

    readonly int support,
        active;

    /// <summary>The scrolls that it costs to raise a skill by one step.</summary>
    readonly Reward scrolls;

    public SisterDetailTests()
    {
        (support, active) = (Hers.SupportLevel, Hers.ActiveLevel);
        // The levels have to be read first, because the price depends on them. The tests also use
        // this price for a step of the active skill.
        scrolls = Growth.SkillCost(support, support + 1)[0];
        play.SetHeld(scrolls);
    }

    static SisterGrowth Growth => SisterGrowth.Values;

    OwnedSister Hers => play.Arrange(call => call.Player.Get<SisterBook>().Find(Halfway)!);

    /// <summary>
    /// Both skills have buttons of the same names, so the tap is directed to the one near the right
    /// chooser.
    /// </summary>
    void Press(string button, string skill) => play.Tap(button, near: $"{skill}Chooser");

    /// <summary>
    /// Matches the end of a label in which a raised level stands in colour after an arrow. It
    /// doesn't tell which of the two skills the label belongs to.
    /// </summary>
    bool SeesRaised(int level) =>
        View.Object.GetAllInChildren<Label>(activeOnly: true).Any(label => label.Text.EndsWith($"→<color=#5affb7>{level}</color>/10"));

    void Execute(string button)
    {
        play.Tap(button);
        play.Tap("実行");
    }

    /// <summary>
    /// Back is pressed while the animation runs. The callers go on to check the same page, so this
    /// press must not leave it.
    /// </summary>
    void WatchCelebration()
    {
        Assert.True(play.Host.RunUntil(() => play.Find<SisterSkillUpAnim>() is not null));
        play.Back();
        play.Host.Run(4);
        Assert.Null(play.Find<SisterSkillUpAnim>());
    }

    [Fact]
    public void Both_skills_draw_on_one_stock()
    {
        OpenInRoster(UnitType.Sister, Halfway, Complete);
        Assert.False(CanPress("acceptBtn") || CanPress("resetBtn"));
        Press("Max", "Support");
        // The support step has already taken the whole stock, so Max finds nothing left to spend
        // and the active skill keeps its level.
        Press("Max", "Active");
        Assert.True(SeesRaised(support + 1) && play.Sees($"LV{active}/10") && CanPress("acceptBtn"));

        // Plus, unlike Max, goes beyond the stock. The choice now costs twice what is held, so it
        // can't be accepted and one label turns red.
        Press("Plus", "Active");
        Assert.False(CanPress("acceptBtn"));
        Assert.Equal(
            $"{scrolls.Count}",
            View.Object.GetAllInChildren<Label>(activeOnly: true).Single(label => label.Color == SKColors.Red).Text
        );
        Press("Minus", "Support");
        play.Tap("強化");
        play.Tap("CostIcon");
        Assert.NotNull(play.Find<PopupItemDetailView>());
        // The first Back closes the item's popup, the second the confirmation. The chosen active
        // step must still stand afterwards.
        play.Back();
        play.Back();
        Assert.True(SeesRaised(active + 1));

        play.Tap("RightArrow");
        Assert.True(play.Sees(CompleteText) && !play.Sees("能力解放"));
        // With two sisters in the list, the second step leads back to the first one, whose
        // unconfirmed choice has been dropped.
        play.Tap("RightArrow");
        Assert.False(CanPress("resetBtn"));
    }

    [Fact]
    public void She_is_raised_to_the_end_and_her_ability_is_released_once_it_can_be_paid()
    {
        int last = Growth.MaxSkillLevel;
        // Covers the way of both skills from their present levels to the last, without the price
        // of the ability.
        play.SetHeld(Reward.Sum([.. Growth.SkillCost(support, last), .. Growth.SkillCost(active, last)]));
        OpenInRoster(UnitType.Sister, Halfway);
        (Vector3 portrait, Vector3 window) = (View.PortraitRoot.Position, View.WindowRoot.Place.Position);
        play.Tap("能力解放");
        string ability = play.Arrange(call => call.Describe(Hers)).extra_support_skill_data.release_skill_data.skill_detail;
        Assert.Contains(play.Texts, text =>
            text.StartsWith("アクティブスキル・チームスキル両方のLV10到達で解放") && text.Contains(ability)
        );
        play.Back();

        Press("Max", "Support");
        Press("Max", "Active");
        Execute("強化");
        WatchCelebration();
        play.WaitFor("能力解放が可能になりました");
        play.Back();
        Assert.Equal((last, last), (Hers.SupportLevel, Hers.ActiveLevel));
        // The celebration must leave the portrait and the window exactly where they stood before
        // it.
        Assert.Equal((portrait, window), (View.PortraitRoot.Position, View.WindowRoot.Place.Position));
        // Both skills are complete, so nothing is left to accept, but the ability can't be paid
        // from the used-up stock.
        Assert.False(CanPress("releaseAbilityBtn") || play.Sees("acceptBtn"));

        // The page is opened again after the stock is set, so that it offers the release with the
        // new amount.
        play.SetHeld(Growth.ExtraCost);
        OpenInRoster(UnitType.Sister, Halfway);
        Execute("能力解放");
        WatchCelebration();
        Assert.Contains(ability, play.Texts);
        Assert.True(Hers.HasExtra && play.Sees(CompleteText) && !play.Sees("releaseAbilityBtn") && HeaderController.IsActive());
    }

    [Fact]
    public void A_refused_step_shows_what_is_really_held()
    {
        OpenInRoster(UnitType.Sister, Halfway);
        Press("Plus", "Active");
        // Spends the scrolls on the server while the page still believes they are held. The
        // purchase is refused, and the page must then count with the real stock: the step can be
        // chosen but not accepted.
        play.Arrange(call => call.Pay(scrolls));
        Execute("強化");
        play.Back();
        Press("Plus", "Active");
        Assert.True(SeesRaised(active + 1) && !CanPress("acceptBtn"));
    }

    [Fact]
    public void A_paid_step_whose_result_is_refused_is_not_offered_again()
    {
        OpenInRoster(UnitType.Sister, Halfway);
        Press("Plus", "Support");
        // The purchase itself goes through; what fails is the list that is fetched after it. The
        // page must give way to the roster instead of offering the paid step again.
        Refuse(ApiName.SisterList);
        Execute("強化");
        play.Server.Interfere = null;
        play.Tap("閉じる");
        play.WaitFor("filterBtn");
        Assert.Equal(support + 1, Hers.SupportLevel);
    }

    [Theory]
    [InlineData(Presenter.Team)]
    [InlineData(Presenter.Quest)]
    public void A_teams_sister_leads_back_to_her_team_also_after_another_screen(Presenter scene)
    {
        // The quest scene needs a way to a stage to show a team, the team scene needs nothing.
        play.GoTo(scene, scene == Presenter.Quest ? WayTo(StageId(2, 2)) : null);
        play.Hold("sisters");
        play.Tap("RightArrow");
        // Noted after the arrow, so the return must find the sister last shown and not the one
        // first held.
        int shown = View.PortraitId;
        LeaveAndReturn();
        Assert.Equal(shown, Assert.IsType<SisterDetailView>(View).PortraitId);
        play.Back();
        Assert.True(play.Sees("sisters") && play.Find<DetailView>() is null);
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_detail()
    {
        // Five times the price of the listed steps, so that the walk can raise skills often before
        // the stock runs out.
        play.SetHeld(Reward.Sum(Growth.SkillCosts.SelectMany(step => step)).Select(cost => cost.Times(5)));
        int[] ids = [Halfway, Pirika, Complete];
        var walk = new Walk(play, Presenter.Chara)
        {
            Elements = () => new PreparetionDetailPresenterElementsModel((int)CharaSubPresenterType.Detail, Halfway, ids, UnitType.Sister),
        };
        walk.Take(taps: 300, proof: () =>
        {
            play.WaitFor("filterBtn");
            OpenInRoster(UnitType.Sister, ids);
        });
    }
}
