/*
 * Checks the asset paths that PictureModel builds from a character's id, form and thumbnail
 * pattern, and the order in which it hands out reactions. Both parts need only the model, without
 * a host or any assets. Paths are compared as whole strings, because a single wrong character
 * would point to another file. Reactions are compared by identity, because the lines differ only
 * in priority and in whether they were heard.
 */
namespace VEM.Tests;

public sealed class PictureModelTests
{
    const string Figures = "Assets/AssetBundles/Characters/HighQuality/general/ch_1001001/ch_1001001";
    const string Thumbs = "Assets/AssetBundles/Sprites/Chara/";

    static PictureModel Model() => (PictureModel)new PictureModel().SetId(Akari);

    [Fact]
    public void Paths_follow_id_form_and_pattern()
    {
        PictureModel model = Model();
        // The body comes first, followed by the effects in the order f, b, c.
        Assert.Equal(
            [$"{Figures}_m1_SkeletonData.asset", .. new[] { "f", "b", "c" }.Select(part => $"{Figures}_{part}_SkeletonData.asset")],
            model.GetCharaPathList()
        );
        Assert.Equal($"{Thumbs}Thumb_005/S/chara_1001001_2_1.png", model.GetThumbPath(CharaThumbType.ICON_S));
        Assert.Equal($"{Thumbs}Thumb_005/L/sd_1001001_2_1.png", model.GetSisterThumbPath(CharaThumbType.ICON_L));
        Assert.Equal("Assets/AssetBundles/CharactersSD/sd_1001001/sd_1001001_SkeletonData.asset", model.GetSDCharaPath());
        Assert.Equal("Assets/AssetBundles/Sisters/HighQuality/sd_1001001/sd_1001001_m1_SkeletonData.asset", model.GetSisterPath());

        // Together the two setters change the result: the body goes from "_m1" to "_m0", and the
        // thumbnail now ends in "_1_2" instead of "_2_1".
        model.SetTransformed(false).SetThumbPattern(CharaThumbPattern.Type_1);
        Assert.Equal($"{Figures}_m0_SkeletonData.asset", model.GetCharaPath());
        Assert.Equal($"{Thumbs}Thumb_004/a/chara_1001001_1_2.png", model.GetThumbPath(CharaThumbType.TALL_A));
        // A kind of thumbnail that doesn't exist gives an empty string, whereas a model without an
        // id gives null for the paths tested below.
        Assert.Equal(("", ""), (model.GetThumbPath(CharaThumbType.SD_ICON), model.GetSisterThumbPath(CharaThumbType.TALL_A)));
    }

    [Fact]
    public void Nobody_has_no_pictures()
    {
        var nobody = new PictureModel();
        Assert.Empty(nobody.GetCharaPathList());
        Assert.Equal((null, null, null), (nobody.GetSisterPath(), nobody.GetSDCharaPath(), nobody.GetBack2EffectPath()));
    }

    static List<IReactionModel> Lines(params (int Priority, bool Heard)[] lines) =>
        [.. lines.Select(line => new ReactionModel(new VoiceModel(), "face1", line.Heard, line.Priority))];

    /// <summary>
    /// First, each line of the highest importance is said once, beginning with those that the player hasn't heard yet. Then come the other
    /// unheard lines, and after them any line.
    /// </summary>
    [Fact]
    public void Lines_come_by_importance_and_news()
    {
        List<IReactionModel> lines = Lines((0, true), (3, true), (1, false), (3, false), (3, true));
        PictureModel model = Model();
        model.SetReactions(lines);
        Assert.Equal([lines[1], lines[3], lines[4]], model.PriorityReactions);
        Assert.Same(lines[3], model.GetReaction());
        // Marks the line as heard, or it would still count as news later.
        lines[3].UpdateUnlockCondition(true);
        // Both remaining lines were heard before, so either may come first. Sorting makes the
        // comparison independent of that.
        Assert.Equal([lines[1], lines[4]], new[] { model.GetReaction()!, model.GetReaction()! }.OrderBy(lines.IndexOf));
        Assert.Same(lines[2], model.GetReaction());

        model.SetReactions(Lines((0, true), (1, true)));
        // Lines of priority 0 and 1 that were all heard give no priority lines, but there must
        // still be something to say.
        Assert.Empty(model.PriorityReactions);
        Assert.NotNull(model.GetReaction());
        Assert.Null(new PictureModel().GetReaction());
    }
}
