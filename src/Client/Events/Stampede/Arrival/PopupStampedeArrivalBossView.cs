namespace VEM.Events;

[FromTemplate]
public sealed class PopupStampedeArrivalBossView : PopupViewBase
{
    SpriteView boss = null!;

    /// <summary>The advice that is shown if no runs of a skip were cancelled.</summary>
    SceneObject advice = null!;

    SceneObject skipAttentionTextRoot = null!;
    VEMTextLabel skipAttentionText = null!;

    public override async Task UpdateView(IModel model)
    {
        var arrival = (PopupStampedeBossArrivalModel)model;
        advice.SetActive(arrival.CancelSkipCount < 1);
        skipAttentionTextRoot.SetActive(arrival.CancelSkipCount > 0);
        skipAttentionText.SetText(
            $"キャンセルされた{arrival.CancelSkipCount}回分のスキップに使用した、イベント専用アイテムは返却されます。\nボスを倒すまで、ゲージはたまりません。"
        );
        await Task.WhenAll(boss.UpdateRender(arrival.BossPath), base.UpdateView(model));
    }
}
