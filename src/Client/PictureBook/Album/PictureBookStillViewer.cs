namespace VEM.PictureBook;

/// <summary>Shows one still on the whole screen. Its picture is in memory only while it is shown.</summary>
[FromTemplate]
public sealed class PictureBookStillViewer : Component
{
    public const int Close = 0;

    const float Seconds = 0.5f;
    const int FadeMilliseconds = (int)(Seconds * 1000);

    /// <summary>The time until the player can switch to another still, so that there is time to look at the new one.</summary>
    const int SlideMilliseconds = 1000;

    /// <summary>
    /// The picture that is shown. When the player switches to another still, <see cref="m_StillSubView"/> slides in, and the two change
    /// roles.
    /// </summary>
    SpriteView m_StillSpriteView = null!;

    SpriteView m_StillSubView = null!;
    ButtonWrapper m_CloseButton = null!;
    ArrowButtonView arrows = null!;

    /// <summary>Raised when a button is tapped: -1 for the left arrow, 1 for the right one, or <see cref="Close"/>.</summary>
    public Observable<int> OnClickStill => arrows.OnClick.Merge(m_CloseButton.OnClick.Select(_ => Close));

    /// <summary>Loads a still and fades it in. The task ends as soon as the still begins to appear.</summary>
    public async Task ShowFullStill(string path, bool hasArrows)
    {
        await m_StillSpriteView.UpdateRender(path);
        Gone.ThrowIfCancellationRequested();
        Object.SetActive(true);
        arrows.SetActiveArrow(hasArrows);
        UIUtility.Fade(Object, Seconds, from: 0, to: 1);
    }

    /// <param name="direction">1 if the still comes from the right, -1 if it comes from the left.</param>
    public async Task SlideFullStill(string path, int direction)
    {
        var side = new Vector3(Place.Size.X * direction, 0, 0);
        m_StillSubView.Place.LocalPosition = side;
        await m_StillSubView.UpdateRender(path);
        Gone.ThrowIfCancellationRequested();
        UIUtility.Slide(m_StillSubView.Object, Seconds, null, side, Vector3.Zero, Ease.OutExpo);
        UIUtility.Slide(m_StillSpriteView.Object, Seconds, m_StillSpriteView.UpdateToBlank, Vector3.Zero, -side, Ease.OutExpo);
        (m_StillSpriteView, m_StillSubView) = (m_StillSubView, m_StillSpriteView);
        await Clock.Delay(SlideMilliseconds, Gone);
    }

    public async Task HideFullStill()
    {
        arrows.SetActiveArrow(false);
        UIUtility.Fade(Object, Seconds, from: 1, to: 0);
        await Clock.Delay(FadeMilliseconds, Gone);
        Object.SetActive(false);
        m_StillSpriteView.UpdateToBlank();
    }
}
