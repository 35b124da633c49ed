/*
 * Checks that the loading overlay ends in the state that the last of several overlapping calls
 * asked for, and that it blocks touches while it covers the screen. The constructor gives
 * LoadingController a canvas, and the tests then start Show and Hide without waiting for each one.
 * OnScreen reads the active sub views from the canvas, so that the controller's own answers can be
 * compared with what is really there.
 */
namespace VEM.Tests;

public sealed class LoadingTests : ClientTestBase
{
    readonly SceneObject canvas;

    public LoadingTests()
    {
        canvas = new SceneObject("Loading", Root);
        canvas.Place.Stretch();
        Assert.True(LoadingController.Initialize(canvas));
    }

    static Task Show(LoadingType type) => LoadingController.Show(new LoadingModel(type));

    /// <summary>The kinds of loading overlay that are at least partly visible.</summary>
    LoadingType[] OnScreen =>
        [
            .. canvas
                .GetAllInChildren<Component>()
                .Where(each => each is ILoadingBaseSubView && each.Object.IsActive)
                .Select(each => each is LoadingSubViewFull ? LoadingType.Full : LoadingType.Simple),
        ];

    /// <summary>
    /// In <paramref name="wishes"/>, F and S show two kinds of loading overlay, H hides it, and a digit waits for this many tenths of a
    /// second. The last call decides.
    /// </summary>
    [Theory]
    [InlineData("S", "S")]
    [InlineData("SF", "F")]
    [InlineData("S1F", "F")]
    [InlineData("F5S", "S")]
    [InlineData("F5S1F", "F")]
    [InlineData("FH", "")]
    [InlineData("S1H", "")]
    [InlineData("F9H3F", "F")]
    [InlineData("SSSH", "")]
    [InlineData("S5F5H1S1H", "")]
    [InlineData("H", "")]
    public void Of_overlapping_wishes_the_last_one_stands(string wishes, string stands)
    {
        // Tasks are collected instead of awaited, so that calls overlap. S1F starts Simple, lets
        // 0.1 seconds pass and starts Full while Simple may still be appearing.
        var calls = new List<Task>();
        foreach (char wish in wishes)
        {
            if (char.IsDigit(wish))
                Host.Run((wish - '0') / 10.0);
            else
                calls.Add(wish == 'H' ? LoadingController.Hide() : Show(wish == 'F' ? LoadingType.Full : LoadingType.Simple));
        }
        // Overtaken calls have to complete as well: a single task that never ends would fail here.
        Host.Await(Task.WhenAll(calls), 4);

        LoadingType[] expected = stands == "" ? [] : [stands == "F" ? LoadingType.Full : LoadingType.Simple];
        Assert.Equal(expected, OnScreen);
        Assert.Equal(expected.Length > 0, LoadingController.IsLoadingPlay());
        Assert.Equal(expected.Length > 0, LoadingController.IsShow());
        Assert.Equal(expected.FirstOrDefault(LoadingType.None), LoadingController.GetLoadingType());
        // Hiding must work from each end state, including the one where nothing is shown any more.
        Host.Await(LoadingController.Hide());
        Assert.Empty(OnScreen);
    }

    [Fact]
    public void It_covers_the_screen_in_a_paused_game_too_and_takes_all_touches()
    {
        int clicks = 0;
        new SceneObject("Below", Root).Add(new TouchArea());
        Root.Child("Below")!.Add(new ClickCounter { Clicked = () => clicks++ });
        // Below was added after the canvas and would lie above it. As the last sibling the canvas
        // is on top and gets the touches first.
        canvas.SetAsLastSibling();
        Clock.Scale = 0;

        Task showing = Show(LoadingType.Full);
        // IsShow answers yes as soon as showing has been asked for, IsLoadingPlay only once the
        // overlay has fully appeared.
        Assert.True(LoadingController.IsShow());
        Assert.False(LoadingController.IsLoadingPlay());
        Host.Await(showing, 1.1);
        Host.Tap(Vector2.Zero);
        Assert.Equal(0, clicks);

        Host.Await(LoadingController.Hide(), 1.1);
        // The same tap that the overlay swallowed now reaches the counter, which proves that the
        // earlier zero came from the cover and not from a missed target.
        Host.Tap(Vector2.Zero);
        Assert.Equal(1, clicks);
    }

    sealed class ClickCounter : Component, IPointerClick
    {
        public Action? Clicked { get; set; }

        public void OnPointerClick(PointerEvent pointer) => Clicked?.Invoke();
    }
}
