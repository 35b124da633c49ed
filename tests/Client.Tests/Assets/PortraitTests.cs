/*
 * Shows portraits with real content and checks what reaches the screen and what stays in the asset
 * cache. Stand places a portrait, and Change draws the screen before and after an action and
 * returns the share of pixels that differ. The loading tests start loads without awaiting them at
 * once, so that another load or the end of the portrait can overtake them.
 */
using SkiaSharp;

namespace VEM.Tests;

/// <summary>Tests of characters as the screens show them, with the portraits of the last content build.</summary>
public sealed class PortraitTests : ClientTestBase
{
    static IPictureModel Picture(int id) => new PictureModel().SetId(id).SetFace("face1");

    CharacterView Stand()
    {
        CharacterView view = Templates.Get("Kit/Portrait")!.Instantiate<CharacterView>(Root);
        view.Place.LocalPosition = new Vector3(0, -340, 0);
        view.Place.LocalScale = new Vector3(0.7f, 0.7f, 1);
        return view;
    }

    /// <summary>Returns the fraction of the screen's pixels that an action changes.</summary>
    double Change(Action change)
    {
        using SKBitmap before = SKBitmap.FromImage(Host.Picture(320, 180));
        change();
        using SKBitmap after = SKBitmap.FromImage(Host.Picture(320, 180));
        // Pixels are compared exactly, pair by pair. A picture has 57,600 of them, so a share of
        // 0.02 is 1,152 pixels.
        return before.Pixels.Zip(after.Pixels).Count(pair => pair.First != pair.Second) / (double)before.Pixels.Length;
    }

    [Fact]
    public void A_portrait_breathes_with_all_its_layers_in_step()
    {
        CharacterView view = Stand();
        Host.Await(view.Show(Picture(Akari)));
        Assert.InRange(Change(() => Host.Run(1)), 0.02, 1);
        // Without this check, layers that all stand still at time 0 would pass as being in step.
        Assert.NotEqual(0, view.Chara!.GetTime());
        Assert.Equal(view.Chara.GetTime(), view.FrontEffect!.GetTime(), 0.001f);
        Assert.Equal(view.Chara.GetTime(), view.BackEffect!.GetTime(), 0.001f);
        Assert.False(view.BackEffect2!.RenderComp!.Object.IsActive);
    }

    [Fact]
    public void Only_the_face_changes_with_the_face()
    {
        CharacterView view = Stand();
        Host.Await(view.Show(Picture(Akari)));
        // The upper bound is the lower bound of the breathing test, so a change of the whole body
        // would fail here. The lower one is about 29 pixels.
        Assert.InRange(Change(() => view.UpdateFace("face3")), 0.0005, 0.02);
        // An unknown face must leave the picture as it is.
        Assert.Equal(0, Change(() => view.UpdateFace("face99")));
    }

    [Fact]
    public void The_newest_load_wins_and_holds_one_reference()
    {
        SkeletonUiView body = Stand().Chara!;
        string first = Picture(Akari).GetCharaPath()!;
        string second = Picture(Ruri).GetCharaPath()!;
        // The second load starts before the first is awaited. The overtaken call returns true and
        // the newest one false.
        Task<bool> older = body.UpdateRender(first, false);
        Task<bool> newer = body.UpdateRender(second, false);
        Assert.Equal((true, false), (Host.Await(older), Host.Await(newer)));
        // Loading what is already shown must not add a reference.
        Host.Await(body.UpdateRender(second, false));
        Assert.Equal("ch_1002001_m1", body.RenderComp!.Data!.Name);
        // A single entry also proves that the overtaken skeleton was given back.
        Assert.Equal(1, Assert.Single(AssetWrapper<SkeletonData>.GetCache()).ReferenceCount);

        body.Unload();
        Assert.Empty(AssetWrapper<SkeletonData>.GetCache());
        Assert.False(body.RenderComp.Object.IsActive);
    }

    [Fact]
    public void A_portrait_that_ends_while_it_loads_gives_everything_back()
    {
        CharacterView view = Stand();
        view.Show(Picture(Akari)).Forget();
        view.Object.Destroy();
        // Gives the load time to finish after its portrait is gone, which is when a reference
        // could be left over.
        Host.Run(1);
        Assert.Empty(AssetWrapper<SkeletonData>.GetCache());
    }
}
