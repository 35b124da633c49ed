namespace VEM.Tests;

/// <summary>A test that plays in the profile or among the friends.</summary>
public abstract class PeopleTest : ItemsTest
{
    protected ITextReceiver Field => play.Host.Loop.Input.TextTarget!;

    protected void Open(Presenter screen)
    {
        play.GoTo(screen);
        play.ClosePopups();
    }

    /// <summary>Taps one of many that have the same name.</summary>
    protected void Tap(SceneObject button)
    {
        (string name, button.Name) = (button.Name, "pressed");
        Tap("pressed");
        button.Name = name;
    }

    /// <summary>Replaces what a field holds, and leaves it.</summary>
    protected void Enter(string text, string field = "input")
    {
        Tap(field);
        ((TextField)Field).Text = "";
        Field.Type(text);
        Field.LoseFocus();
    }

    /// <summary>Expects a text that goes by itself, and lets it go.</summary>
    protected void AssertTold(string text)
    {
        AssertSees(text);
        play.Host.Run(3);
    }
}
