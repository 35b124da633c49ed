/*
 * Tests the hub between the footer and the pages for characters, equipment and teams: its doors,
 * badges, guide texts, and the ways in and out. Each test has its own PlayHost, disposed after it.
 * The constructor sets the tutorial flags of the character pages before a test goes there.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class PreparationTests : IDisposable
{
    /// <summary>
    /// The guide says this whenever the pointer is on no door.
    /// </summary>
    const string Greeting = "ここではOrvaneや装備を育成したり、チームの編成が行えるよ！";

    readonly PlayHost play = new();

    public PreparationTests()
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.CharaTop, true);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.CharaList, true);
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Climbs from the door's label to its button, whose child is the badge. ActiveSelf is the
    /// badge's own state, whatever its parents do.
    /// </summary>
    bool HasBadge(string door) => play.Find(door)!.GetInParents<ButtonWrapper>()!.Object.Child("badge")!.ActiveSelf;

    [Fact]
    public void The_footer_leads_to_the_hub_and_its_door_to_the_roster_and_back()
    {
        play.GoTo(Presenter.Home);
        play.WaitFor("words");
        play.Tap("出撃準備");
        Assert.True(play.Sees("ゆめ先生") && play.Sees(Greeting));
        Assert.Equal("BGM_H003", FooterController.GetCurrentBgmId());
        Assert.True(HasBadge("Orvane"));
        // The hub stays open on this first way back.
        play.Back();
        Assert.Equal(Presenter.Preaparation, play.Screen);

        play.Tap("Orvane");
        play.Tap("シスター");
        play.Back();

        Assert.Equal(Presenter.Preaparation, play.Screen);
        // The badge is gone because both tabs, characters and sisters, have been shown.
        Assert.False(HasBadge("Orvane"));
    }

    [Fact]
    public void A_new_sister_is_marked_on_her_tab_until_it_has_shown_her()
    {
        // Grants the first sister the player doesn't have yet. First throws if there is none left.
        play.Arrange(call =>
            call.Grant(Reward.Sister(SisterTable.All.First(who => call.Player.Get<SisterBook>().Find(who.Id) is null).Id))
        );
        play.GoTo(Presenter.Preaparation);
        play.Tap("Orvane");
        Assert.Equal((false, true), Marked());
        // Showing the tab clears its mark, which must not return after a change of tabs.
        play.Tap("シスター");
        Assert.Equal((false, false), Marked());
        play.Tap("Orvane");
        Assert.Equal((false, false), Marked());

        (bool Characters, bool Sisters) Marked() => (IsMarked("Orvane"), IsMarked("シスター"));
        bool IsMarked(string tab) => play.Find(tab)!.GetInParents<TabItemViewBase>()!.Object.Child("badge")!.ActiveSelf;
    }

    [Fact]
    public void The_guide_explains_the_door_under_the_pointer()
    {
        play.GoTo(Presenter.Preaparation);
        void PointAt(Vector2 place)
        {
            // Reports a movement without a press, so the guide reacts to hovering and no door
            // opens.
            play.Host.Loop.Input.Report(0, TouchPhase.Move, place);
            play.Host.Run(0.1);
        }

        PointAt(new Vector2(510, -120));
        Assert.True(play.Sees("持っている装備のLVアップや売却ができるよ！"));
        PointAt(new Vector2(30, -120));
        Assert.True(play.Sees("最大5人のOrvaneでチームを編成できるよ！"));
        // A point beside the doors brings the greeting back.
        PointAt(new Vector2(30, 200));
        Assert.True(play.Sees(Greeting));
    }

    [Fact]
    public void On_the_way_to_a_teams_members_the_hub_is_passed_through()
    {
        play.StandInFor(Presenter.Team);
        // With a page for a team's members as its target, the hub goes on to the team scene
        // without a tap.
        play.GoTo(Presenter.Preaparation, new PreparetionTopPresenterElementsModel((int)TeamSubPresenterType.SelectChara, 0, []));
        Assert.Equal(Presenter.Team, play.Screen);
    }

    [Fact]
    public void A_refused_hub_leads_home()
    {
        play.GoTo(Presenter.Home);
        play.WaitFor("words");
        // Refuses all answers while it is set. It is removed before the way back, so that going
        // home isn't refused as well.
        play.Server.Interfere = _ => new Interference
        {
            Envelope = answer => (answer.code, answer.error_msg) = (Refusal.NoticeOnly, "だめです。"),
        };
        play.Tap("出撃準備");
        play.Server.Interfere = null;
        play.Back();
        Assert.Equal(Presenter.Home, play.Screen);
    }
}
