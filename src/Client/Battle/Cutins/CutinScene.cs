namespace VEM.Battle;

/// <summary>A character in front of her own backdrop, crest and moving motifs.</summary>
[FromTemplate]
public sealed class CutinScene : Component
{
    const string TransformedEnding = "_1";
    const string PlainAnimation = "cut_1";

    SkeletonGraphic figure = null!;
    Image backdrop = null!;

    [FromTemplate(Optional = true)]
    Image? crest;

    [FromTemplate(Optional = true)]
    Image? plate;

    [FromTemplate(Optional = true)]
    PictureSwarm[] motifs = [];

    public void Dress(CutinArt art)
    {
        backdrop.Sprite = art.Backdrop;
        crest?.Sprite = art.Crest;
        plate?.Sprite = art.Plate;
        foreach (PictureSwarm swarm in motifs)
            swarm.Sprite = art.Motif;
    }

    /// <summary>
    /// Plays an animation once. For a transformed character it plays her own variant, if there is one. If the animation is missing, it
    /// plays the normal cut-in.
    /// </summary>
    public void Act(SkeletonData? data, string animation, bool modeChange, float from = 0)
    {
        figure.Data = data;
        string[] wanted = [modeChange ? animation + TransformedEnding : animation, animation, PlainAnimation];
        if (wanted.FirstOrDefault(name => data?.FindAnimation(name) is not null) is not { } found)
            return;
        figure.State!.SetAnimation(0, found, loop: false).TrackTime = from;
        figure.Update(0);
    }

    /// <summary>Greys out the character, and stops her in the pose before her attack.</summary>
    public void GreyOut()
    {
        figure.State?.Current(0)?.TrackTime = 0;
        figure.Update(0);
        (figure.Freeze, figure.Color) = (true, SKColors.Gray);
    }
}
