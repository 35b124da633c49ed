namespace VEM.Novel;

[FromTemplate]
public sealed class BacklogRow : Component
{
    Label speaker = null!;
    Graphic nameColor = null!;
    Label text = null!;
    NovelButton replay = null!;

    internal void Show(Page page, Action playVoice)
    {
        speaker.Text = page.Name;
        nameColor.Color = page.Color;
        nameColor.Object.SetActive(page.Name is not "");
        text.Text = page.Text;
        replay.Object.SetActive(page.Voice is not "");
        replay.Clicked += playVoice;
        // The template has the height for a text with one line.
        Place.SizeDelta += new Vector2(0, Math.Max(0, text.PreferredSize.Y - text.Place.Size.Y));
    }
}
