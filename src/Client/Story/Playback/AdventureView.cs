using VEM.Novel;

namespace VEM.Story;

/// <summary>The screen that plays all scenarios: the engine, and the buttons around it.</summary>
[FromTemplate]
public sealed class AdventureView : Component
{
    public AdvToggleSpriteChanger autoButton = null!;
    public AdvToggleSpriteChanger speedButton = null!;
    public AdvToggleSpriteChanger menuButton = null!;
    public ButtonWrapper skipButton = null!;
    public ButtonWrapper configButton = null!;
    public ButtonWrapper hideButton = null!;
    public ButtonWrapper backlogButton = null!;

    /// <summary>The buttons that the menu button shows and hides.</summary>
    SceneObject menuButtons = null!;

    bool isConnected;

    [FromTemplate]
    public ScenarioEngine AdvEngine { get; private set; } = null!;

    /// <summary>Returns the commands for scenarios: those of the engine, and those that only this game has.</summary>
    public static CommandTable Commands() => new() { ["/title"] = AdventureTitleBandView.ReadRow };

    /// <summary>Connects the engine with the game's files, sounds and animated characters.</summary>
    public void Connect()
    {
        if (isConnected)
            return;
        isConnected = true;
        AdvEngine.Connect(new ScenarioCatalog(), new ScenarioSounds());
        AdvEngine.Layers.Bodies[GraphicType.Skeleton] = () => new ScenarioSkeletonObject();
        AdvEngine.Layers.Bodies[GraphicType.SkeletonStill] = () => new ScenarioSkeletonStillObject();
        AdvEngine.Choices.Selected += () => GameUtility.PlaySe(Se.Decide);
        AdvEngine.Backlog.Toggled += isOpen => GameUtility.PlaySe(isOpen ? Se.Select : Se.Cancel);
    }

    public void Show()
    {
        Object.SetActive(true);
        autoButton.IsOn = speedButton.IsOn = false;
        ShowMenuButtons(false);
    }

    public void Hide()
    {
        if (IsDestroyed)
            return;
        AdvEngine.Clear();
        AdvEngine.Sounds.StopMusic(0);
        Object.SetActive(false);
    }

    public void ShowMenuButtons(bool isShown)
    {
        menuButton.IsOn = isShown;
        menuButtons.SetActive(isShown);
    }
}
