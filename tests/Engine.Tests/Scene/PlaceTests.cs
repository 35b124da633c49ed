/*
 * Checks how a Place turns anchors, pivot, scale and rotation into positions and sizes, and how a
 * HorizontalLayout sets its children. Box builds the rectangles. Places answer at once after a
 * change, while a layout does its work in the next Host.Step.
 */
using System.Numerics;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class PlaceTests : GameTestBase
{
    [Fact]
    public void Anchors_and_pivot_place_a_rectangle_in_its_parent()
    {
        SceneObject parent = Box("parent", 100, 50, 400, 200);
        SceneObject child = Box("child", -10, -20, 60, 40, parent);
        child.Place.AnchorMin = Vector2.One;
        child.Place.AnchorMax = Vector2.One;
        child.Place.Pivot = Vector2.One;
        // The child hangs on the upper right corner, half the parent's size from its middle: 200 -
        // 10 = 190 and 100 - 20 = 80. The parent's own 100 and 50 are added for the world
        // position.
        Assert.Equal(new Vector3(190, 80, 0), child.Place.LocalPosition);
        Assert.Equal(new Vector3(290, 130, 0), child.Place.Position);
        child.Place.Position = new Vector3(100, 50, 0);
        Assert.Equal(new Vector2(-200, -100), child.Place.AnchoredPosition);
    }

    [Fact]
    public void A_stretched_rectangle_follows_its_parent()
    {
        SceneObject parent = Box("parent", 0, 0, 400, 200);
        SceneObject child = Box("child", 0, 0, 0, 0, parent);
        // The insets are left, top, right and bottom: 400 - 10 - 30 = 360 and 200 - 20 - 40 = 140.
        // The middle lies at (10 - 30) / 2 = -10 and (40 - 20) / 2 = 10, whatever the size of the
        // parent.
        child.Place.Stretch(10, 20, 30, 40);
        Assert.Equal(new Vector2(360, 140), child.Place.Size);
        parent.Place.SizeDelta = new Vector2(500, 300);
        Assert.Equal(new Vector2(460, 240), child.Place.Size);
        Assert.Equal(new Vector2(-10, 10), child.Place.ToWorld(child.Place.Rect.Center));
    }

    [Fact]
    public void Turned_and_scaled_parents_carry_their_children()
    {
        SceneObject parent = Box("parent", 10, 0, 100, 100);
        parent.Place.LocalScale = new Vector3(2, 2, 1);
        parent.Place.Rotation = 90;
        SceneObject child = Box("child", 5, 0, 10, 10, parent);
        Vector3 place = child.Place.Position;
        // The child's 5 is doubled to 10, turned upwards to (0, 10), and moved 10 to the right
        // with the parent.
        Assert.Equal((10, 10), (MathF.Round(place.X, 3), MathF.Round(place.Y, 3)));
        // The point is 60 above the child, which the parent's scale of 2 makes 30 in the child's
        // own units.
        Assert.Equal(30, new Vector3(child.Place.ToLocal(new Vector2(10, 70)), 0).Length(), 0.001f);
    }

    [Theory]
    [InlineData(30, 0, 0)]
    [InlineData(10, 20, 30)]
    [InlineData(-40, 120, -75)]
    public void Angles_survive_the_way_through_a_quaternion(float x, float y, float z)
    {
        Place place = Box("a", 0, 0, 1, 1).Place;
        place.LocalAngles = new Vector3(x, y, z);
        Quaternion turn = place.LocalRotation;
        place.LocalRotation = turn;
        Assert.True(Vector3.Distance(new Vector3(x, y, z), place.LocalAngles) < 0.01f, place.LocalAngles.ToString());
    }

    [Fact]
    public void Lines_and_grids_set_their_active_children_and_take_their_size()
    {
        SceneObject line = Box("line", 0, 0, 300, 50);
        var layout = line.Add<HorizontalLayout>();
        (layout.Spacing, layout.ChildAnchor) = (10, Anchor.Left);
        SceneObject[] items = [.. Enumerable.Range(0, 3).Select(i => Box($"{i}", 0, 0, 40, 40, line))];
        items[1].ActiveSelf = false;
        Host.Step();
        // The line begins at -150, so the first middle is at -150 + 20 = -130 and the next at -130
        // + 40 + 10 = -80. The inactive item takes neither room nor spacing.
        Assert.Equal([-130, -80], new[] { items[0], items[2] }.Select(item => item.Place.LocalPosition.X));
        items[1].ActiveSelf = true;
        layout.FitContent = true;
        Host.Step();
        // Three items and two gaps: 3 * 40 + 2 * 10 = 140.
        Assert.Equal(140, line.Place.Size.X);
        Assert.Equal([-50, 0, 50], items.Select(item => item.Place.LocalPosition.X));
    }
}
