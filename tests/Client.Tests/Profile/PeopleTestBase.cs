namespace VEM.Tests;

/// <summary>A test on the profile or the friends screen.</summary>
public abstract class PeopleTestBase : ItemsTestBase
{
    protected ITextReceiver Field => play.Host.Loop.Input.TextTarget!;

    protected void Open(Presenter screen)
    {
        play.GoTo(screen);
        play.ClosePopups();
    }

    /// <summary>Taps this button, even if others have the same name.</summary>
    protected void Tap(SceneObject button)
    {
        (string name, button.Name) = (button.Name, "pressed");
        Tap("pressed");
        button.Name = name;
    }

    /// <summary>Replaces the text in a field, and leaves the field.</summary>
    protected void Enter(string text, string field = "input")
    {
        Tap(field);
        ((TextField)Field).Text = "";
        Field.Type(text);
        Field.LoseFocus();
    }

    /// <summary>Checks that a notice is shown, and waits until it has disappeared by itself.</summary>
    protected void AssertTold(string text)
    {
        AssertSees(text);
        play.Host.Run(3);
    }
}
