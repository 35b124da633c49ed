/*
 * Drives a hosted client through its screens and checks where marks appear, lead to and vanish. A
 * scene object counts as a mark by its name alone, which Mark() tests, and Marks reads the visible
 * stage again on each use, so its result changes as the tests tap. Each test first sets up the
 * player through Arrange, then reaches a screen through Open, and compares counts or sets of
 * marks. xUnit creates a new instance for each test, so no test inherits the state of another's
 * play host.
 */
using System.Text.RegularExpressions;
using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of the red marks that show the player where something new is.</summary>
public sealed partial class MarkTests : IDisposable
{
    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Both ends are anchored, so "isNewIcon" and "m_newImage" match, but "newsList" does not.
    /// </summary>
    [GeneratedRegex("^(badge|isBadge|exchangeBadge|batch|(m_)?(is)?new(Icon|Image)?|noticeIcon)$", RegexOptions.IgnoreCase)]
    private static partial Regex Mark();

    IEnumerable<SceneObject> Marks => play.Host.Loop.Stage.Visible().Where(scene => Mark().IsMatch(scene.Name));

    /// <summary>
    /// The slashes on both sides keep "List" from matching a longer name such as "bannerList". The
    /// comparison is case-sensitive.
    /// </summary>
    int MarkedRows(string list) => Marks.Count(mark => $"{mark}".Contains($"/{list}/"));

    /// <summary>
    /// Climbs from the mark to the nearest object that takes clicks, and ends with null if no
    /// ancestor does. OfType in Called then drops such marks.
    /// </summary>
    static SceneObject? ButtonOf(SceneObject? part) => part is null || part.Get<IPointerClick>() is not null ? part : ButtonOf(part.Parent);

    void Open(Presenter screen)
    {
        play.ClosePopups();
        play.GoTo(screen);
        play.ClosePopups();
    }

    [Fact]
    public void A_mark_leads_to_a_mark()
    {
        play.Arrange(call =>
        {
            call.Grant(CharacterTable.All.Select(who => Reward.Character(who.Id)));
            call.Grant(SisterTable.All.Select(who => Reward.Sister(who.Id)));
            call.Grant(EquipmentTable.All.Select(kind => Reward.Equipment(kind.Id, 1)));
        });
        List<string> astray = [];
        Presenter[] hubs =
        [
            Presenter.Home,
            Presenter.Preaparation,
            Presenter.Quest,
            Presenter.Story,
            Presenter.PictureBook,
            Presenter.Shop,
        ];
        foreach (Presenter hub in hubs)
        {
            Open(hub);
            // Copied at once, because Called is lazy and the taps below change the stage that it
            // reads.
            Vector2[] places = [.. Called(hub)];
            foreach (Vector2 place in places)
            {
                Open(hub);
                // If an earlier mark has led to the same news, this mark has disappeared.
                if (!Called(hub).Contains(place))
                    continue;
                string button = $"{HitTest.Find(play.Host.Loop.Stage, place)}";
                HashSet<SceneObject> before = [.. Marks];
                play.Host.Play(() => play.Host.Loop.Input.Press(place, seconds: 0));
                play.Host.Run(1);
                play.Settle();
                // Marks that were visible before the tap do not count, so a tap that changes
                // nothing is reported as astray.
                if (!Marks.Any(mark => !before.Contains(mark)) && !play.Texts.Any(text => text.Contains("未読")))
                    astray.Add($"{button} leads to {play.Screen}, where nothing is marked.");
            }
        }
        Assert.Empty(astray);

        // Two marks on one button have the same middle, so Distinct leaves one tap for both. Marks
        // under "/Shell/" are followed from Home only.
        IEnumerable<Vector2> Called(Presenter hub) =>
            Marks
                .Where(mark => hub == Presenter.Home || !$"{mark}".Contains("/Shell/"))
                .Select(ButtonOf)
                .OfType<SceneObject>()
                .Where(play.Host.Loop.Stage.TakesTouch)
                .Select(StageSearch.MiddleOf)
                .Distinct();
    }

    [Fact]
    public void New_equipment_stays_marked_until_its_part_was_listed()
    {
        var given = Enum.GetValues<EquipmentPart>().Select(part => EquipmentTable.All.First(kind => kind.Part == part)).ToArray();
        play.Arrange(call =>
        {
            call.Player.Get<EquipmentBook>().Pieces = [];
            call.Grant(given.Select(kind => Reward.Equipment(kind.Id, 1)));
        });
        Open(Presenter.Equip);
        Assert.Equal((1, 2), (MarkedRows("List"), MarkedRows("tabView")));
        // The strengthening screen fetches the equipment from the server again. The marks must not change.
        play.Tap("強化");
        play.ClosePopups();
        play.Back();
        Assert.Equal((1, 2), (MarkedRows("List"), MarkedRows("tabView")));
        Open(Presenter.Home);
        Open(Presenter.Equip);
        // Coming back clears the mark of the part that was listed before. Listing the next part
        // then moves one mark from the tabs to the list: (0, 2) becomes (1, 1).
        Assert.Equal((0, 2), (MarkedRows("List"), MarkedRows("tabView")));
        play.Tap(EquipListUtility.GetEquipPartTypeText(EquipChoices.Parts[1]));
        Assert.Equal((1, 1), (MarkedRows("List"), MarkedRows("tabView")));
    }

    [Fact]
    public void Whoever_was_looked_at_is_no_longer_marked()
    {
        play.Arrange(call =>
        {
            call.Player.Get<CharacterBook>().Characters = [.. call.Player.Get<CharacterBook>().Characters.Take(5)];
            call.Player.Get<CharacterBook>().Characters.ForEach(who => who.IsNew = true);
        });
        Open(Presenter.Chara);
        Assert.Equal(5, MarkedRows("content"));
        play.Tap("汐森 るり");
        play.ClosePopups();
        // The arrow leads from the first character's detail to another's, so two of the five have
        // been looked at and three marks remain.
        play.Tap("RightArrow");
        play.Back();
        Assert.Equal(3, MarkedRows("content"));
    }
}
