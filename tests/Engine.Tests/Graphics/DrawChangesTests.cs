/*
 * Checks that drawing only the changes gives the same picture as drawing everything. Each test
 * changes the stage and then calls IsRight, which steps the game, lets the test's own renderer
 * update the kept surface and compares this with a new picture from the host. Surface and renderer
 * live through the whole test, so an area missed in one frame remains wrong on the surface and is
 * found.
 */
using System.Numerics;
using System.Reflection;
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class DrawChangesTests : GameTestBase
{
    /// <summary>
    /// The window is an occluder that hides the star completely at first, and the card is
    /// translucent and lies in a clip, so the steps below touch each of these cases.
    /// </summary>
    const string Scene = """
        <CanvasGroup>
          <Shape name="Back" anchor="Stretch" color="#203050" colorBelow="#405070"/>
          <Clip size="500 300" at="-300 150"><Shape name="Card" size="120 160" at="-180 0" corner="12" color="#ff0000c0"/></Clip>
          <Shape name="Star" size="50 50" at="300 -200" turn="20" color="#ffff00"/>
          <Shape name="Window" size="600 330" at="300 -150" color="#ffffff"><With.Occluder edge="4"/></Shape>
          <Label name="Title" size="200 40" at="300 -60" text="Title" color="#000000" outline="#ff00ff" outlineWidth="2"/>
        </CanvasGroup>
        """;

    /// <summary>
    /// Carries the picture from frame to frame. Nothing in the test clears it, because the renderer
    /// relies on finding its last frame there.
    /// </summary>
    readonly SKSurface kept = SKSurface.Create(new SKImageInfo(1280, 720));
    readonly StageRenderer renderer;

    public DrawChangesTests() => renderer = new StageRenderer(Host.Loop.Stage);

    /// <summary>Draws only what has changed since the last frame, and returns whether the result equals a completely new picture.</summary>
    bool IsRight()
    {
        // The change must go through a frame of the game before both pictures are drawn from the
        // same state.
        Host.Step();
        renderer.DrawChanges(kept.Canvas, 1280, 720, isKept: true);
        using SKImage changed = kept.Snapshot();
        using SKImage whole = Host.Picture();
        using SKBitmap one = SKBitmap.FromImage(changed);
        using SKBitmap other = SKBitmap.FromImage(whole);
        // The pictures must match byte for byte, without tolerance.
        return one.GetPixelSpan().SequenceEqual(other.GetPixelSpan());
    }

    [Fact]
    public void The_picture_is_the_same_as_if_everything_were_drawn()
    {
        CanvasGroup group = Build<CanvasGroup>(Scene);
        // Looks the object up anew at each step. Stage.Find skips hidden objects, so no step may
        // look for the card after it has disappeared.
        SceneObject Find(string name) => Host.Loop.Stage.Find(name)!;
        SceneObject title = Find("Title");
        (string What, Action Change)[] steps =
        [
            ("appears", () => { }),
            ("stands still", () => { }),
            ("moves within a clip", () => Find("Card").Place.AnchoredPosition += new Vector2(33, 5)),
            ("moves behind a window", () => Find("Star").Place.AnchoredPosition += new Vector2(9, 9)),
            ("moves out from behind a window", () => Find("Star").Place.AnchoredPosition = new Vector2(-31, -200)),
            ("window moves", () => Find("Window").Place.AnchoredPosition += new Vector2(70, 0)),
            ("window fades", () => Find("Window").Get<Shape>()!.Alpha = 0.5f),
            ("clip shrinks", () => Find("Card").Parent!.Place.SizeDelta -= new Vector2(90, 0)),
            ("text moves behind others", () => title.SetParent(group.Object, 0)),
            ("disappears", () => Find("Card").SetActive(false)),
            ("all fades", () => group.Alpha = 0.7f),
            ("new object", () => Box("New", -400, -250, 30, 30).Add(new Shape { Color = SKColors.Lime })),
        ];
        // Each step builds on the state left by those before, so their order matters. The star
        // must have moved out before the window moves, for example, and the window hides nothing
        // fully once it has faded.
        foreach ((string what, Action change) in steps)
        {
            change();
            Assert.True(IsRight(), what);
        }
    }

    /// <summary>A clip whose edge is painted over the children in every frame, as in the star-shaped transition between screens.</summary>
    sealed class Rim : Component, IClip
    {
        bool IHitFilter.Accepts(Vector2 point) => true;

        /// <summary>
        /// Nothing is cut off, so only the painted edge matters.
        /// </summary>
        void IClip.Clip(Painter painter) { }

        /// <summary>
        /// Paints a red bar 1200 wide and 40 high across the middle, which the plate of the test
        /// below covers except for its ends.
        /// </summary>
        void IClip.PaintEdge(Painter painter)
        {
            using var paint = new SKPaint { Color = SKColors.Red };
            painter.Canvas.DrawRect(-600, -20, 1200, 40, paint);
        }
    }

    [Fact]
    public void The_rim_of_a_wipe_stays_behind_the_plate_above_it()
    {
        SceneObject wipe = Box("Wipe", 0, 0, 1280, 720);
        wipe.Add(new Rim());
        SceneObject ball = Box("Ball", -500, 300, 40, 40, wipe);
        ball.Add(new Shape { Color = SKColors.Lime });
        // The plate covers x from -500 to 500 and y from -250 to 250. The ball at y = 300 stays
        // clear of it.
        SceneObject plate = Box("Plate", 0, 0, 1000, 500);
        plate.Add(new Shape { Color = SKColors.White });
        plate.Add(new Occluder());
        for (int frame = 0; frame < 4; frame++)
        {
            // Only the ball moves, but its clip then paints the rim again. The plate has not
            // changed, and still the rim must not end up on top of it.
            ball.Place.AnchoredPosition += new Vector2(5, 0);
            Assert.True(IsRight(), $"{frame}");
        }
    }

    /// <summary>
    /// Goes through the public setters by reflection, so a property added later is tested too if
    /// Another knows a value for its type. The second item of each pair is a value for the type
    /// that Another cannot make up itself.
    /// </summary>
    [Fact]
    public void No_property_changes_a_graphic_unnoticed()
    {
        using SKImage red = Plain(SKColors.Red);
        using SKImage blue = Plain(SKColors.Blue);
        (Graphic Graphic, object Other)[] graphics =
        [
            (new Image { Sprite = new Sprite(red), FillAmount = 0.7f }, new Sprite(blue)),
            (new Shape { Color = SKColors.Red, OutlineWidth = 3 }, SKColors.Blue),
            (
                new Label
                {
                    Text = "One two three",
                    OutlineWidth = 2,
                    Shadow = SKColors.Red,
                },
                "Four"
            ),
        ];
        // Centres 300 apart with a width of 120 keep the graphics from overlapping.
        for (int i = 0; i < graphics.Length; i++)
            Box($"{i}", -300 + 300 * i, 0, 120, 60).Add(graphics[i].Graphic);
        // Draws the starting state first, so that a later failure belongs to the property just
        // set.
        Assert.True(IsRight());
        foreach ((Graphic graphic, object other) in graphics)
        {
            foreach (PropertyInfo property in graphic.GetType().GetProperties().Where(each => each.SetMethod is { IsPublic: true }))
            {
                if (Another(property, property.GetValue(graphic), other) is not { } value)
                    continue;
                // The value is not set back, so later properties are tested on top of the earlier
                // changes.
                property.SetValue(graphic, value);
                Assert.True(IsRight(), $"{graphic.GetType().Name}.{property.Name}");
            }
        }
    }

    /// <summary>
    /// Returns a value that differs from the present one, or null to skip the property. The
    /// excluded names come first, so they win over the types. A fill of 0.7 becomes 0.91, and red
    /// (255, 0, 0) becomes (63, 128, 0). A nullable property that is empty has no value to go by,
    /// so its declared type decides.
    /// </summary>
    static object? Another(PropertyInfo property, object? now, object other) =>
        now switch
        {
            _ when property.Name is "Enabled" or "Picture" => null,
            float number => number + 0.21f,
            int => 2,
            bool isSet => !isSet,
            SKColor color => new SKColor((byte)(color.Red ^ 0xc0), 0x80, color.Blue),
            Vector2 point => point + new Vector2(5, 9),
            Enum value => Enum.ToObject(value.GetType(), 1),
            null when property.PropertyType == typeof(Box?) => new Box(new Vector2(0.2f), new Vector2(0.5f)),
            null when property.PropertyType == typeof(SKColor?) => SKColors.Green,
            _ when property.PropertyType == other.GetType() => other,
            _ => null,
        };

    /// <summary>
    /// Makes a picture of one colour. The caller owns it and must keep it until the last
    /// comparison.
    /// </summary>
    static SKImage Plain(SKColor color)
    {
        using var bitmap = new SKBitmap(20, 20);
        bitmap.Erase(color);
        return SKImage.FromBitmap(bitmap);
    }

    /// <summary>
    /// The renderer and surface go first, because the base ends the host and then asserts that
    /// there were no faults, which may throw.
    /// </summary>
    public override void Dispose()
    {
        renderer.Dispose();
        kept.Dispose();
        base.Dispose();
    }
}
