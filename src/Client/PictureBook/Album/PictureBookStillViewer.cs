namespace VEM.PictureBook;

/// <summary>One still over the whole screen. Its picture is held only while it shows.</summary>
[FromTemplate]
public sealed class PictureBookStillViewer : Component
{
    public const int Close = 0;

    const float Seconds = 0.5f;
    const int FadeMilliseconds = (int)(Seconds * 1000);

    /// <summary>A new still is left to be looked at before the next press counts.</summary>
    const int SlideMilliseconds = 1000;

    /// <summary>The still that is shown; it changes roles with the other at each slide.</summary>
    SpriteView m_StillSpriteView = null!;

    SpriteView m_StillSubView = null!;
    ButtonWrapper m_CloseButton = null!;
    ArrowButtonView arrows = null!;

    /// <summary>-1 for the left arrow, 1 for the right one, or <see cref="Close"/>.</summary>
    public Observable<int> OnClickStill => arrows.OnClick.Merge(m_CloseButton.OnClick.Select(_ => Close));

    /// <summary>The task ends when it begins to appear.</summary>
    public async Task ShowFullStill(string path, bool hasArrows)
    {
        await m_StillSpriteView.UpdateRender(path);
        Gone.ThrowIfCancellationRequested();
        Object.SetActive(true);
        arrows.Initialize();
        arrows.SetActiveArrow(hasArrows);
        UIUtility.Fade(Object, Seconds, from: 0, to: 1);
    }

    /// <param name="direction">1 brings it in from the right, -1 from the left.</param>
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
