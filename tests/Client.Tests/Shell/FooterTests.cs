/*
 * Drives the footer through the static FooterController and reads the outcome from the scene
 * objects below root. The constructor builds and shows a new footer for each test case, so a test
 * starts with Home selected. Selected, Lively and Badged look at the sprite or the active objects
 * of each button, and Which turns the matching buttons into FooterBtnType values. Input and time
 * only move on when a test asks Host for it.
 */
namespace VEM.Tests;

public sealed class FooterTests : ClientTestBase
{
    readonly SceneObject root;

    public FooterTests()
    {
        root = new SceneObject("Footer", Root);
        root.Place.Stretch();
        Assert.True(Host.Await(FooterController.Initialize(root)));
        Host.Await(FooterController.Show(true));
        Host.Run(0.3);
    }

    /// <summary>
    /// Searched anew at each access. A button's position in this array is taken as its
    /// FooterBtnType value, so the order of the buttons in the scene has to follow the enum.
    /// </summary>
    ButtonWrapper[] Buttons => [.. root.GetAllInChildren<ButtonWrapper>()];

    /// <summary>The selected buttons, which are golden and raised.</summary>
    FooterBtnType[] Selected => Which(button => button.Object.GetInChildren<Image>()!.Sprite == Pictures.Get("Kit/FooterButtonOn"));

    /// <summary>The buttons with an animated icon.</summary>
    FooterBtnType[] Lively => Which(button => button.Object.GetInChildren<IconDance>()!.Object.IsActive);

    FooterBtnType[] Badged => Which(button => button.Object.GetInChildren<PopIn>()!.Object.IsActive);

    /// <summary>
    /// Turns the positions of the matching buttons into enum values: if only the second button
    /// passes the test, the result is [(FooterBtnType)1]. The result keeps the order of the
    /// buttons, which the comparisons with expected arrays rely on.
    /// </summary>
    FooterBtnType[] Which(Predicate<ButtonWrapper> test) =>
        [.. Enumerable.Range(0, Buttons.Length).Where(i => test(Buttons[i])).Select(i => (FooterBtnType)i)];

    [Theory]
    [InlineData(FooterBtnType.Home, FooterBtnType.Home)]
    [InlineData(FooterBtnType.Shop, FooterBtnType.Shop)]
    [InlineData(FooterBtnType.Max, FooterBtnType.Home)]
    [InlineData(FooterBtnType.None, null)]
    public void One_button_is_selected(FooterBtnType wanted, FooterBtnType? selected)
    {
        // Max is no button of its own and falls back to Home, while None leaves the footer without
        // a golden button.
        FooterController.SetSelectedFooter(wanted);
        FooterBtnType[] expected = selected is { } one ? [one] : [];
        Assert.Equal(expected, Selected);
        Assert.Equal(expected, Lively);
    }

    [Fact]
    public void A_click_tells_its_button_and_leaves_the_selection_to_the_screens()
    {
        var clicks = new List<FooterBtnType>();
        FooterController.OnClick.Subscribe(clicks.Add);
        foreach (ButtonWrapper button in Buttons)
            Host.Tap(button.Object);
        // Six taps must give the values 0 to 5, once each and in order. Home stays selected
        // although other buttons were tapped later, because a click only notifies subscribers.
        Assert.Equal(Enumerable.Range(0, 6).Select(i => (FooterBtnType)i), clicks);
        Assert.Equal([FooterBtnType.Home], Selected);
    }

    [Fact]
    public void An_icon_moves_while_the_pointer_is_over_it()
    {
        // A move without a touch down is mere hovering. Home stays lively throughout because it is
        // selected.
        Host.Loop.Input.Report(0, TouchPhase.Move, At(FooterBtnType.Story));
        Host.Run(0.1);
        Assert.Equal([FooterBtnType.Home, FooterBtnType.Story], Lively);
        Host.Loop.Input.Report(0, TouchPhase.Move, Vector2.Zero);
        Host.Run(0.1);
        Assert.Equal([FooterBtnType.Home], Lively);
    }

    /// <summary>
    /// The enum value serves as the index into Buttons, and the middle of that button's rectangle
    /// is converted to the world position that the input expects.
    /// </summary>
    Vector2 At(FooterBtnType type) => Buttons[(int)type].Place.ToWorld(Buttons[(int)type].Place.Rect.Center);

    /// <summary>A hint with a picture replaces the gacha's badge.</summary>
    [Theory]
    [InlineData(0, 0, "", new FooterBtnType[0])]
    [InlineData(1, 0, "", new[] { FooterBtnType.Shop })]
    [InlineData(0, 2, "", new[] { FooterBtnType.Gacha })]
    [InlineData(1, 1, "gacha_free", new[] { FooterBtnType.Shop })]
    public void Badges_tell_of_news(int shop, int gacha, string hint, FooterBtnType[] badged)
    {
        // Both badges are switched on first, so that the second call also has to take away what is
        // no longer wanted. The row with two zeros would prove nothing without this.
        FooterController.InjectBadge(new FooterBadgeDataEntity { shop_batch = 1, gacha_batch = 1 });
        FooterController.InjectBadge(
            new FooterBadgeDataEntity
            {
                shop_batch = shop,
                gacha_batch = gacha,
                gacha_tooltip_file_name = hint,
            }
        );
        // Wait until the hint's picture has loaded: an unfinished load would keep the test from ending.
        Host.Run(0.1);
        Assert.Equal(badged, Badged);
    }

    [Fact]
    public void A_hint_that_ends_before_its_picture_arrives_never_shows()
    {
        FooterController.InjectBadge(new FooterBadgeDataEntity { gacha_tooltip_file_name = "gacha_new" });
        // No frame runs between the two calls, so the hint is withdrawn while its picture is still
        // on the way. The run afterwards gives a late picture the time to appear wrongly.
        FooterController.InjectBadge(new FooterBadgeDataEntity());
        Host.Run(0.2);
        Assert.DoesNotContain(root.GetAllInChildren<SpriteView>(), hint => hint.Object.IsActive);
    }
}
