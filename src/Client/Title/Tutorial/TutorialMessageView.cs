namespace VEM.Title;

/// <summary>What the tutorial's guide says, with the guide's face.</summary>
public sealed class TutorialMessageView : Component
{
    static readonly Vector3 TOP_POS_Y = new(0, 258, 0);
    static readonly Vector3 BOTTOM_POS_Y = new(0, -230, 0);

    [FromTemplate]
    SpriteView spriteView = null!;

    [FromTemplate]
    VEMTextLabel messageText = null!;

    [FromTemplate]
    SceneObject nextMark = null!;

    /// <summary>Shows the message; a star tells that a tap leads on, as in the stories.</summary>
    public void Show(bool waitsForTap)
    {
        nextMark.SetActive(waitsForTap);
        Object.SetActive(true);
    }

    /// <param name="guide">The picture of who speaks.</param>
    /// <returns>Ends when her face is there: at once, unless she speaks for the first time.</returns>
    public Task UpdateView(string message, MessagePosition position, string guide)
    {
        messageText.SetText(message);
        Place.LocalPosition = position == MessagePosition.Top ? TOP_POS_Y : BOTTOM_POS_Y;
        return spriteView.UpdateRender(guide, keepActive: true);
    }
}
