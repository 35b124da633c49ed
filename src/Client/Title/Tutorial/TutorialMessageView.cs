namespace VEM.Title;

/// <summary>What the tutorial's guide says, with the guide's face.</summary>
[FromTemplate]
public sealed class TutorialMessageView : Component
{
    SpriteView spriteView = null!;
    VEMTextLabel messageText = null!;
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
        (float x, float y, float height) = position switch
        {
            MessagePosition.Top => (0, 258, 150),
            MessagePosition.Bottom => (0, -230, 150),
            // Her face hangs down beside the team's name.
            _ => (170, 306, 104),
        };
        (Place.LocalPosition, Place.Size) = (new(x, y, 0), Place.Size with { Y = height });
        return spriteView.UpdateRender(guide, keepActive: true);
    }
}
