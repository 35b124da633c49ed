namespace VEM.Battle;

/// <summary>
/// The buttons for auto battle, speed and the menu. During the tutorial all of them are hidden. If the player repeats a tutorial battle
/// later, only the menu is available.
/// </summary>
[FromTemplate]
public sealed class ZORBattleSystemView : BattleView
{
    const float LongestEnd = 20;

    ButtonWrapper autoButton = null!;
    SceneObject autoOn = null!;
    ButtonWrapper gameSpeedButton = null!;
    SceneObject speedOn = null!;
    Label speedText = null!;

    float secondsSinceWin;

    ButtonWrapper menuButton = null!;

    /// <summary>
    /// Raised when the player opens the menu. The menu can't be opened after the last enemy is beaten, so that the player can't give up a
    /// win. If the fight then doesn't end for a long time, the menu works again.
    /// </summary>
    public Observable<Unit> OnMenu =>
        menuButton.OnClick.Where(_ => Screen.IsFighting && secondsSinceWin is 0 or > LongestEnd).TakeUntil(Gone);

    protected internal override Task Prepare()
    {
        Object.SetActive(ZORBattleTutorial.Due is null);
        autoButton.Object.SetActive(Screen.Config.AllowsAuto);
        gameSpeedButton.Object.SetActive(Screen.Lesson is null);
        autoButton.OnClick.WithoutDoubles().Subscribe(_ => Switch(Screen.Config.SwitchAuto));
        gameSpeedButton.OnClick.WithoutDoubles().Subscribe(_ => Switch(Screen.Config.NextSpeed));
        Refresh();
        return Task.CompletedTask;
    }

    protected override void Update()
    {
        if (IsBound)
            secondsSinceWin = Screen.IsWon ? secondsSinceWin + Clock.RealDelta : 0;
    }

    void Switch(Action setting)
    {
        BattleSe.Play(BattleSe.Decide);
        setting();
        Refresh();
    }

    public void Refresh()
    {
        autoOn.SetActive(Screen.Config.IsAuto);
        speedOn.SetActive(Screen.Config.GameSpeed > 0);
        speedText.Text = $"×{Screen.Config.Speed}";
    }
}
