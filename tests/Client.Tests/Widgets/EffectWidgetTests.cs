namespace VEM.Tests.Widgets;

public sealed class EffectWidgetTests : ClientTestBase
{
    SceneObject Make(string xml) => Templates.Read("Test/Widget", xml).Instantiate(Root);

    [Theory]
    [InlineData(150, "100 150 200")]
    [InlineData(350, "100 200 300")]
    [InlineData(-10, "0 100 200")]
    public void One_value_fills_several_sliders(float value, string shown)
    {
        SceneObject scene = Make(
            "<SlidersPhasedChanger maxValue='300'><Slider id='sliders'/><Slider id='sliders'/><Slider id='sliders'/></SlidersPhasedChanger>"
        );
        scene.Get<SlidersPhasedChanger>()!.Value = value;
        Assert.Equal(shown, string.Join(' ', scene.GetAllInChildren<Slider>().Select(slider => slider.Value)));
    }

    [Fact]
    public void The_parts_of_a_range_never_overlap()
    {
        SceneObject scene = Make(
            "<SlidersPhasedChanger maxValue='300' ends='100 150 400'><Slider id='sliders'/><Slider id='sliders'/><Slider id='sliders'/></SlidersPhasedChanger>"
        );
        var changer = scene.Get<SlidersPhasedChanger>()!;
        Assert.True(changer.TryChangeSliderPhase(1, new(null, 50, 150)));
        Assert.False(changer.TryChangeSliderPhase(3, new()));
        Assert.Equal(
            [(0, 100), (100, 150), (150, 300)],
            Enumerable.Range(0, 3).Select(i => changer.TryGetSliderPhase(i, out var phase) ? (phase.MinValue, phase.MaxValue) : default)
        );
    }

    [Fact]
    public void A_fitter_grows_with_its_active_children()
    {
        SceneObject scene = Make(
            "<CustomSizeFitter size='80 5' direction='Vertical' offset='20' spacing='10'><Group size='10 100'/><Group size='10 70' active='false'/><Group size='10 50'/></CustomSizeFitter>"
        );
        var fitter = scene.Get<CustomSizeFitter>()!;
        fitter.UpdateSize();
        Assert.Equal(new Vector2(80, 190), scene.Place.Size);
        foreach (SceneObject child in scene.Children)
            child.SetActive(false);
        fitter.UpdateSize();
        Assert.Equal(new Vector2(80, 0), scene.Place.Size);
    }

    [Theory]
    [InlineData("1234567", true, "7654321", 2)]
    [InlineData("999", true, "999", 0)]
    [InlineData("-5", false, "5", 0)]
    public void A_counter_shows_digits_from_the_right(string count, bool comma, string digits, int commas)
    {
        SceneObject scene = Make("<Use template='Kit/Counter'/>");
        var counter = scene.Get<SpriteCounterView>()!;
        counter.SetCount("888888888", true);
        counter.SetCount("", true);
        counter.SetCount(count, comma);
        SpriteView[] shown = [.. scene.GetAllInChildren<SpriteView>().Where(view => view.Object.IsActive)];
        Assert.Equal(
            digits,
            string.Concat(shown.Where(view => view.Object.Name == "CountSprite").Select(view => view.GetSprite()!.Name[^1]))
        );
        Assert.Equal(commas, shown.Count(view => view.Object.Name == "CommaSprite"));
    }

    [Fact]
    public void A_flip_book_hides_when_its_time_is_over()
    {
        SceneObject scene = Make(
            "<AccessoryLoopAnimation Srcs='Kit/Star Kit/StarOff' interval='0.24' duration='1' delay='0.5'><Image id='Render'/></AccessoryLoopAnimation>"
        );
        Image image = scene.GetInChildren<Image>()!;
        Host.Run(0.45);
        Assert.False(image.Enabled);
        Host.Run(1.2);
        Assert.True(image.Enabled && scene.IsActive);
        Host.Run(0.3);
        Assert.False(scene.IsActive);
    }

    [Fact]
    public void A_touch_leaves_a_short_mark_also_in_a_paused_game()
    {
        Image mark = Templates.Get("Prefab/UI/TouchCanvas")!.Instantiate(Root).Child("rect")!.Get<Image>()!;
        Clock.Scale = 0;
        foreach (var place in new Vector2[] { new(-200, 100), new(300, -50) })
        {
            Host.Loop.Input.Report(1, TouchPhase.Down, place);
            Host.Step();
            Assert.Equal((true, place), (mark.Object.IsActive, mark.Place.AnchoredPosition));
            Host.Loop.Input.Report(1, TouchPhase.Up, place);
        }
        Host.Run(0.5);
        Assert.False(mark.Object.IsActive);
    }

    [Fact]
    public void Only_the_outline_of_a_picture_is_touched()
    {
        var scene = new SceneObject("Round", Root);
        using SkiaSharp.SKSurface surface = SkiaSharp.SKSurface.Create(new SkiaSharp.SKImageInfo(100, 100));
        Vector2[] triangle = [new(-50, -50), new(50, -50), new(0, 50)];
        var image = new Image
        {
            Sprite = new Sprite(surface.Snapshot()) { Outlines = [triangle] },
            CatchesHits = true,
        };
        scene.Place.SizeDelta = new Vector2(200);
        scene.Add(image);
        scene.Add(new PhysicsShapeRaycastFilter());
        Host.Step();
        Assert.Equal(scene, HitTest.Find(Host.Loop.Stage, new Vector2(0, 0)));
        Assert.Null(HitTest.Find(Host.Loop.Stage, new Vector2(-90, 90)));
        image.Sprite = new Sprite(surface.Snapshot());
        Assert.Null(HitTest.Find(Host.Loop.Stage, new Vector2(0, 0)));
    }

    [Fact]
    public void Greying_out_changes_the_picture_and_nothing_else()
    {
        SceneObject scene = Make("<ChangeColorChildren size='200 200'><Shape anchor='Stretch' color='#ff8040'/></ChangeColorChildren>");
        Assert.Equal("#ffff8040", Middle());
        scene.Get<ChangeColorChildren>()!.GrayOut(true);
        Assert.Equal("#ff804020", Middle());
        scene.Get<ChangeColorChildren>()!.GrayOut(false);
        Assert.Equal("#ffff8040", Middle());
    }

    [Fact]
    public void A_button_that_is_locked_behind_its_grey_panel_gets_no_darker()
    {
        SceneObject scene = Make(
            "<Group><Use template='Kit/ButtonGold' text=' '><With.ChangeColorChildren id='changeColor'/></Use></Group>"
        );
        var button = scene.GetInChildren<ButtonWrapper>()!;
        string usual = Middle();
        button.SetGrayOut(true);
        Assert.NotEqual(usual, Middle());
        button.UpdateInteractable(false);
        Assert.Equal(UIUtility.normalColor, button.Object.Get<CanvasGroup>()!.Tint);
        button.UpdateInteractable(true);
        Assert.Equal(usual, Middle());
    }

    string Middle()
    {
        Host.Step();
        using SkiaSharp.SKImage picture = Host.Picture();
        using var pixels = SkiaSharp.SKBitmap.FromImage(picture);
        return pixels.GetPixel(640, 360).ToString();
    }
}
