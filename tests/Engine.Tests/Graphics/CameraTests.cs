/*
 * Checks how GameCamera projects a small world onto the stage, and how objects in it are found and
 * moved. The constructor builds the scene anew for each test, so tests may change cameras and
 * objects freely. Expected places follow from the distance to the camera: one unit is 360 /
 * distance units of the stage.
 */
using System.Numerics;
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class CameraTests : GameTestBase
{
    // With a field of view of 90 degrees, the camera sees 10 units upwards at a distance of 10. These 10 units fill half of the stage's
    // height (360), so one unit is 36 units of the stage.
    const string Scene = """
        <Group>
          <GameCamera name="Main" fieldOfView="90" z="-10" layers="World Background"/>
          <GameCamera name="Second" fieldOfView="90" z="-10" layers="Background" order="1" enabled="false"/>
          <World>
            <Shape name="Near" size="2 2" color="#ff0000" catchesHits="true">
              <Shape name="Far" size="8 8" z="10" color="#00ff00" tag="Enemy"/>
            </Shape>
            <Group layer="Background" z="30"><Shape size="40 40" color="#0000ff"/></Group>
            <Shape name="Behind" z="-11" color="#ffffff"/>
          </World>
        </Group>
        """;

    static readonly SKColor red = SKColors.Red;
    /// <summary>
    /// Lime is the full green #00ff00 of the scene; SKColors.Green would be darker.
    /// </summary>
    static readonly SKColor green = SKColors.Lime;
    static readonly SKColor blue = SKColors.Blue;
    static readonly SKColor black = SKColors.Black;

    readonly GameCamera main;

    public CameraTests() => main = Build<GameCamera>(Scene);

    Stage Stage => Host.Loop.Stage;

    /// <summary>
    /// Near is 10 away and ends at 1 x 36 = 36. Far is 20 away and ends at 4 x 18 = 72. The
    /// background is 40 away and ends at 20 x 9 = 180. Behind lies at the camera's back and does
    /// not appear.
    /// </summary>
    [Fact]
    public void What_is_far_is_small_and_lies_behind() =>
        Assert.Equal([red, green, green, blue, blue, black], ColorsAlongMiddle(34, 38, 70, 74, 178, 182));

    [Fact]
    public void Each_camera_draws_its_layers_over_those_before()
    {
        main.Layers.Remove("Background");
        Assert.Equal([red, black], ColorsAlongMiddle(0, 100));
        main.Object.Parent!.Child("Second")!.Get<GameCamera>()!.Enabled = true;
        Assert.Equal([blue, blue], ColorsAlongMiddle(0, 100));
        // Main now draws last. It covers the centre but leaves the other camera's blue where it
        // has nothing to draw.
        main.Order = 2;
        Assert.Equal([red, blue], ColorsAlongMiddle(0, 100));
    }

    /// <summary>
    /// Near stands at x = 2, which gives 2 x 36 = 72. Moving the camera 1 to the right halves that,
    /// and halving the distance doubles it. A quarter turn of the camera moves the point from the
    /// right to the bottom.
    /// </summary>
    [Theory]
    [InlineData(0, -10, 0, 72, 0)]
    [InlineData(1, -10, 0, 36, 0)]
    [InlineData(0, -5, 0, 144, 0)]
    [InlineData(0, -10, 90, 0, -72)]
    public void A_point_is_found_where_it_is_drawn(float x, float z, float turn, float stageX, float stageY)
    {
        (main.Place.Position, main.Place.Rotation) = (new Vector3(x, 0, z), turn);
        Stage.Find("Near")!.Place.Position = new Vector3(2, 0, 0);
        Assert.InRange(Vector2.Distance(new Vector2(stageX, stageY), main.ToStage(new Vector3(2, 0, 0))!.Value), 0, 0.01f);
        Assert.Equal(red, ColorAt(stageX, stageY));
        // A point behind the camera has no place on the stage.
        Assert.Null(main.ToStage(new Vector3(0, 0, -11)));
    }

    /// <summary>
    /// Near lies in the centre and catches hits, but only for a camera, not for the stage's hit
    /// test.
    /// </summary>
    [Fact]
    public void The_world_takes_no_touches() => Assert.Null(HitTest.Find(Stage, Vector2.Zero));

    [Fact]
    public void Objects_are_found_by_path_and_tag_while_they_are_shown()
    {
        SceneObject far = Stage.FindByTag("Enemy")!;
        // A path may begin below the root, but it must not skip a level such as Near.
        Assert.Equal((far, far, null), (Stage.Find("Far"), Stage.Find("World/Near/Far"), Stage.Find("World/Far")));
        far.SetActive(false);
        Assert.Equal((null, null), (Stage.Find("Far"), Stage.FindByTag("Enemy")));
        // Child still finds the hidden object, unlike the searches of the stage.
        Assert.Equal(far, Stage.Find("World")!.Child("Near/Far"));
    }

    [Fact]
    public void An_object_keeps_its_point_under_another_parent()
    {
        SceneObject far = Stage.Find("Far")!;
        far.SetParentInPlace(Stage.Find("Behind")!);
        // The point stays at z = 10. Seen from the new parent at -11, that is 10 + 11 = 21.
        Assert.Equal((new Vector3(0, 0, 10), 21), (far.Place.Position, far.Place.Z));
    }
}
