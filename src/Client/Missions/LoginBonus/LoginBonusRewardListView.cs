namespace VEM.Missions;

/// <summary>The panel that shows what the player has received today, until a tap.</summary>
[FromTemplate]
public sealed class LoginBonusRewardListView : Component
{
    /// <summary>How long the panel takes to open, in milliseconds. <see cref="ViewSpeed"/> is the pause after each reward.</summary>
    const int EntranceTime = 1000;
    const int ViewSpeed = 300;
    const float RowScale = 1.2f;

    readonly EarlyTapGuard guard = new();
    readonly List<SceneObject> objects = [];
    bool OnTap;

    /// <summary>The template of a reward's row.</summary>
    [FromTemplate]
    Template orignal = null!;

    TimelinePlayer director = null!;
    SceneObject Content = null!;
    CustomEventView eventView = null!;

    public void Initialize()
    {
        eventView.Initialize(CustomeEventType.Click);
        eventView.OnClick.Where(_ => guard.CanHaveRead).Subscribe(_ => OnTap = true);
    }

    /// <returns>A task that ends when the player taps the panel.</returns>
    public async Task MoveRewardItem(IListModel rewards)
    {
        director.Play();
        await Clock.Delay(EntranceTime, Gone);
        guard.Begin();
        foreach (IListItemModel reward in rewards.ListItems)
        {
            SetReward(reward);
            await Clock.Delay(ViewSpeed, Gone);
        }
        OnTap = false;
        await Clock.Until(() => OnTap, Gone);
    }

    void SetReward(IListItemModel reward)
    {
        var row = orignal.Instantiate<LoginBonusRewardListItemView>(Content);
        objects.Add(row.Object);
        row.Place.LocalScale = new Vector3(RowScale, RowScale, 1);
        row.UpdateView(reward);
    }

    /// <summary>Empties the panel for the next login bonus.</summary>
    protected override void OnDisable()
    {
        foreach (SceneObject row in objects)
            row.Destroy();
        objects.Clear();
    }
}
