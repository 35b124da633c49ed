namespace VEM.Character;

/// <summary>
/// The animation that celebrates a character's growth. It takes over the portrait of the detail screen, slides everything else off the
/// screen, plays its timeline once and restores everything. Animations with further content derive from it.
/// </summary>
public class Celebration : Component
{
    const float SlideSeconds = 0.3f;
    const int PreparationMs = 500;
    const float WindowOut = 900;
    const float NameOut = -600;

    [FromTemplate]
    TimelinePlayer timeline = null!;

    /// <summary>
    /// The portrait's parent during the celebration. First the portrait slides to the origin of this object, and then it follows the
    /// timeline.
    /// </summary>
    [FromTemplate]
    SceneObject holder = null!;

    DetailView detail = null!;

    /// <summary>The sound effect at the start of the animation.</summary>
    public string Sound { get; set; } = "";

    /// <summary>The number of the voice line that <see cref="Cheer"/> plays; 0 for none.</summary>
    public int Voice { get; set; }

    /// <summary>The clip to play, if the timeline has several.</summary>
    public string Clip { get; set; } = "";

    /// <summary>
    /// Lets the character smile and speak. Called by a signal of the timeline. Does nothing if the template is shown alone, without a
    /// detail screen.
    /// </summary>
    public void Cheer() => detail?.Cheer(Voice);

    /// <param name="redraw">Called when the timeline has ended, while the window is still off the screen.</param>
    public async Task Play(DetailView view, Action redraw)
    {
        detail = view;
        Place portrait = view.PortraitRoot;
        (SceneObject owner, int index, Vector3 home) = (portrait.Object.Parent!, portrait.Object.SiblingIndex, portrait.LocalPosition);
        GameUtility.PlaySe(Sound);
        portrait.Object.SetParentInPlace(holder);
        Glide(portrait.Object, Vector3.Zero);
        view.ArrowRoot.SetActive(false);
        await Task.WhenAll(SlideBlocks(way: 1), HeaderController.Hide(), FooterController.Hide());
        if (Clip != "")
            timeline.Clip = Clip;
        await timeline.PlayToEnd();
        Gone.ThrowIfCancellationRequested();

        portrait.Object.SetParentInPlace(owner);
        portrait.Object.SiblingIndex = index;
        Glide(portrait.Object, home);
        view.Calm();
        Object.SetActive(false);
        redraw();
        await Task.WhenAll(
            SlideBlocks(way: -1),
            HeaderController.Show(HeaderType.Other, forced: false),
            FooterController.Show(forced: false)
        );
        view.ArrowRoot.SetActive(true);
    }

    /// <param name="way">1 slides the window, the name and the buttons off the screen, and -1 brings them back.</param>
    Task SlideBlocks(int way)
    {
        Shift(detail.WindowRoot, WindowOut);
        Shift(detail.CharaNameRoot.Object, NameOut);
        Shift(detail.CharaButtonRoot, NameOut);
        return Clock.Delay(PreparationMs, detail.Gone);

        void Shift(SceneObject block, float by) => Glide(block, block.Place.LocalPosition + new Vector3(by * way, 0, 0));
    }

    static void Glide(SceneObject part, Vector3 to) =>
        UIUtility.Slide(part, SlideSeconds, null, part.Place.LocalPosition, to, Ease.OutCubic);
}
