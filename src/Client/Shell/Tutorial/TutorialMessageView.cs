namespace VEM.Tutorial;

/// <summary>A message of the tutorial, with the face of the character who says it.</summary>
[FromTemplate]
public sealed class TutorialMessageView : Component
{
    SpriteView spriteView = null!;
    VEMTextLabel messageText = null!;
    SceneObject nextMark = null!;

    /// <summary>Shows the message. A star indicates that a tap continues, as in stories.</summary>
    public void Show(bool waitsForTap)
    {
        nextMark.SetActive(waitsForTap);
        Object.SetActive(true);
    }

    /// <param name="guide">The path of the speaker's picture.</param>
    /// <returns>Completes when the picture is visible: immediately, unless this is the speaker's first message.</returns>
    public Task UpdateView(string message, MessagePosition position, string guide)
    {
        messageText.SetText(message);
        (float x, float y, float height) = position switch
        {
            MessagePosition.Top => (0, 258, 150),
            MessagePosition.Bottom => (0, -230, 150),
            // Keep the team's name visible: the speaker's face hangs down beside the name.
            _ => (170, 306, 104),
        };
        (Place.LocalPosition, Place.Size) = (new(x, y, 0), Place.Size with { Y = height });
        return spriteView.UpdateRender(guide, keepActive: true);
    }
}
