using VEM.Profile;

namespace VEM.Tests.Widgets;

public sealed class IconTests : ClientTestBase
{
    const string Items = "Assets/AssetBundles/Sprites/Item/L/";
    const string First = Items + "item_0010001.png";
    const string Second = Items + "item_0010002.png";

    static int Held(string path) => AssetWrapper<Sprite>.GetCache().FirstOrDefault(asset => asset.Path == path)?.ReferenceCount ?? 0;

    SpriteView MakePicture() => new SceneObject("Picture", Root).Add<SpriteView>();

    [Fact]
    public void Of_two_pictures_the_later_one_shows_and_only_it_is_held()
    {
        SpriteView view = MakePicture();
        view.UpdateRender(First).Forget();
        view.UpdateRender(Second).Forget();
        Host.Run(0.2);
        Assert.Equal("item_0010002", view.GetSprite()?.Name);
        Assert.Equal((0, 1), (Held(First), Held(Second)));
        Host.Await(view.UpdateRender(First));
        Assert.Equal((1, 0), (Held(First), Held(Second)));
        view.UpdateToBlank();
        Assert.Equal((0, false), (Held(First), view.Object.ActiveSelf));
    }

    [Fact]
    public void A_view_gives_back_its_own_picture_and_no_other()
    {
        SpriteView keeper = MakePicture();
        Host.Await(keeper.UpdateRender(First));
        SpriteView other = MakePicture();
        other.UpdateRender(First).Forget();
        other.Object.Destroy();
        Host.Run(0.2);
        Assert.Equal(1, Held(First));
        Assert.NotNull(keeper.GetSprite());
    }

    [Fact]
    public void A_missing_picture_hides_the_view_and_may_be_asked_for_again()
    {
        SpriteView view = MakePicture();
        Host.Await(view.UpdateRender(First));
        Host.Await(view.UpdateRender(Items + "none.png", keepActive: true));
        Assert.True(view.Object.ActiveSelf);
        Host.Await(view.UpdateRender(Items + "none.png"));
        Assert.False(view.Object.ActiveSelf);
        Assert.Equal(2, Host.Excuse<MissingPictureException>());
        Host.Await(view.UpdateRender(First));
        Assert.True(view.Object.ActiveSelf);
    }

    CommonIconView MakeIcon() => Templates.Get("Kit/CommonIcon")!.Instantiate<CommonIconView>(Root);

    /// <summary>Returns the visible texts on an icon.</summary>
    static string Texts(CommonIconView icon) =>
        string.Join(' ', icon.Object.GetAllInChildren<VEMTextLabel>().Where(label => label.Object.IsActive).Select(label => label.Text));

    [Theory]
    [InlineData(ItemType.Item, "12", "<size=70%>×</size>12")]
    [InlineData(ItemType.Item, "", "")]
    [InlineData(ItemType.Equip, "40", "LV 40")]
    [InlineData(ItemType.Chara, "80", "LV 80")]
    [InlineData(ItemType.None, "3", "")]
    public void A_count_is_written_as_its_kind_wants(ItemType type, string count, string shown)
    {
        CommonIconView icon = MakeIcon();
        icon.UpdateCountText((int)ItemType.Chara, "1");
        icon.UpdateCountText((int)type, count);
        Assert.Equal(shown, Texts(icon));
    }

    [Theory]
    [InlineData(3, ItemType.Chara, 3, 5)]
    [InlineData(2, ItemType.Equip, 2, 3)]
    [InlineData(3, ItemType.Item, 0, 0)]
    [InlineData(0, ItemType.Chara, 0, 0)]
    public void Stars_fit_the_kind(int rarity, ItemType type, int filled, int all)
    {
        CommonIconView icon = MakeIcon();
        icon.UpdateRarity(rarity, type);
        Image[] stars = [.. icon.Object.GetAllInChildren<Image>().Where(image => image.Object.IsActive && image.Object.Name == "renders")];
        Assert.Equal((filled, all), (stars.Count(star => star.Sprite!.Name == "Star"), stars.Length));
    }

    [Fact]
    public void A_blanked_icon_shows_and_tells_nothing_of_its_past()
    {
        CommonIconView icon = MakeIcon();
        icon.Initialize(CustomeEventType.Click);
        var told = new List<(int, int)>();
        icon.OnClick.Subscribe(data => told.Add((data.Id, data.Type)));
        Host.Await(icon.UpdateIcon(First, 7, 1, 3, false));
        icon.UpdateCountText("5");
        icon.UpdateAttribute(2);
        icon.UpdateRoleImage(1);
        icon.UpdateCampImage(2);
        icon.UpdateCoreLvIcon(3);
        icon.UpdateRarity(3, 5);
        Host.Tap(icon.Object);
        icon.UpdateToBlank();
        Host.Tap(icon.Object);
        Assert.Equal([(7, 1), (0, 0)], told);
        Assert.Equal("", Texts(icon));
        Assert.Equal(
            ["IconBlank"],
            icon.Object.GetAllInChildren<Image>()
                .Where(image => image.Object.IsActive && image.Sprite is not null)
                .Select(image => image.Sprite!.Name)
        );
        Assert.Equal(0, Held(First));
    }

    [Fact]
    public void Numbers_beyond_the_pictures_hide_their_marks()
    {
        CommonIconView icon = MakeIcon();
        Host.Await(icon.UpdateIcon(First, 1, 1, 99, false));
        icon.UpdateCampImage(99);
        icon.UpdateCoreLvIcon(99);
        icon.UpdateAttribute(99);
        Assert.DoesNotContain(icon.Object.GetAllInChildren<SpriteView>(), mark =>
            mark.Object is { IsActive: true, Name: not "renderComp" }
        );
    }

    /// <summary>Returns the names of the visible frames of an icon.</summary>
    static string Frames(CommonIconView icon) =>
        string.Join(
            ' ',
            icon.Object.GetAllInChildren<Graphic>()
                .Where(graphic => graphic.Object.IsActive && graphic.Object.Name is "frame" or "iconFrameView" or "iconFrameSkeletonView")
                .Select(graphic => graphic.Object.Name)
        );

    [Theory]
    [InlineData("frame_0003", false, "iconFrameView")]
    [InlineData("frame_1001", true, "iconFrameSkeletonView")]
    [InlineData("frame_none", false, "frame")]
    [InlineData("frame_none", true, "frame")]
    [InlineData("", false, "frame")]
    public void A_player_wears_one_frame(string illust, bool isSkeleton, string shown)
    {
        CommonIconView icon = MakeIcon();
        var frame = new IconFrameModel();
        frame.SetIllustId(illust);
        frame.SetIsSkeleton(isSkeleton);
        Host.Await(icon.UpdateIconFrameView(frame));
        Assert.Equal(shown, Frames(icon));
        frame.SetIsUnset(true);
        Host.Await(icon.UpdateIconFrameView(frame));
        Assert.Equal("frame", Frames(icon));
        frame.SetIsUnset(false);
        Host.Await(icon.UpdateIconFrameView(frame));
        Assert.Equal(shown, Frames(icon));
        Assert.Equal(illust == "frame_none", Host.Excuse<MissingPictureException>() > 0);
    }

    [Fact]
    public void Of_several_frames_in_a_row_the_last_one_shows()
    {
        var picture = IconFrameModel.Worn("frame_0003");
        var skeleton = IconFrameModel.Worn("frame_1001", isSkeleton: 1);
        Assert.Equal("frame", FramesAfter(picture, null));
        Assert.Equal("iconFrameSkeletonView", FramesAfter(picture, skeleton));
        Assert.Equal("iconFrameView", FramesAfter(skeleton, picture));
        Assert.Equal("iconFrameView", FramesAfter(picture, IconFrameModel.Worn("frame_0003")));
    }

    string FramesAfter(params IconFrameModel?[] frames)
    {
        CommonIconView icon = MakeIcon();
        Host.Await(Task.WhenAll(frames.Select(icon.UpdateIconFrameView)));
        string shown = Frames(icon);
        icon.Object.Destroy();
        return shown;
    }

    [Fact]
    public void A_row_that_is_filled_again_shows_nothing_of_a_late_picture()
    {
        CommonListIconView row = Templates.Get("Kit/ListIcon")!.Instantiate<CommonListIconView>(Root);
        row.Icon.Initialize([CustomeEventType.Click]);
        var told = new List<int>();
        row.Icon.OnClick.Subscribe(data => told.Add(data.Id));
        foreach (int id in (int[])[1, 2, 3])
            row.UpdateView(new PopupQuestDetailListItemModel(id, ItemType.Item, $"item_001000{id}") { BottomCount = id });
        Host.Run(0.3);
        Host.Tap(row.Object);
        Assert.Equal([3], told);
        Assert.Equal(
            "item_0010003",
            row.Object.GetAllInChildren<SpriteView>().First(view => view.Object.Name == "renderComp").GetSprite()!.Name
        );
    }
}
