namespace VEM.Gacha;

/// <summary>The buttons below the result. The values are their indices in the view's list.</summary>
public enum GachaResultButtonType
{
    ReturnTop,
    Repeat,
}

/// <summary>Shows all characters of a gacha draw, the points that the player has earned, and the buttons to continue.</summary>
[FromTemplate]
public sealed class GachaResultView : Component
{
    const float SingleScale = 1.8f;

    static readonly string[] btnText_common = ["ガチャトップへ", "もう一度引く"];
    static readonly string[] btnText_tutorial = ["確定", "引き直す"];
    static readonly TimeSpan appearance = TimeSpan.FromSeconds(1);

    /// <summary>The cards appear a second before the buttons, so she has had most of the time to read them.</summary>
    readonly EarlyTapGuard guard = new() { SecondsToRead = 0.5 };

    SceneObject grid = null!;
    GachaResultIconView[] iconViews = [];
    ButtonWrapper[] btns = [];
    SceneObject btnParentObject = null!;
    SceneObject GachaPointWindow = null!;
    SpriteView GachaPointIcon = null!;
    Label point_before = null!;
    Label point_after = null!;
    SceneObject PriceRoot = null!;
    Label PriceText = null!;
    SceneObject RemainCountRoot = null!;
    Label RemainCountText = null!;

    /// <summary>The backgrounds of the two buttons. In the tutorial, the buttons swap their backgrounds and their text colours.</summary>
    public Sprite[] BtnSprites { get; set; } = [];
    public SKColor[] BtnTextColors { get; set; } = [];

    // Ignore taps that were meant for the characters' entrances. They would leave the result before the player has seen it.
    public Observable<Unit> OnClick(GachaResultButtonType button) => btns[(int)button].OnClick.Where(_ => guard.CanHaveRead);

    /// <summary>
    /// Raised with the id of the character whose card was clicked. Steady taps don't count, because they would lead away from the result.
    /// </summary>
    public Observable<int> OnClickCard =>
        iconViews.Select(cell => cell.OnClick).Merge().Where(_ => guard.HasPaused).Select(touch => touch.Id);

    /// <summary>Shows the drawn characters on the cards. The task ends when the pictures are loaded.</summary>
    public Task SetIcons(IReadOnlyList<GachaEmissionModel> results)
    {
        foreach ((int place, GachaResultIconView cell) in iconViews.Index())
            cell.Object.SetActive(place < results.Count);
        // A single card is shown larger, in the middle.
        bool isSingle = results.Count == 1;
        grid.Place.LocalScale = new Vector3(isSingle ? SingleScale : 1);
        grid.Place.AnchoredPosition = isSingle ? -SingleScale * iconViews[0].Place.AnchoredPosition : Vector2.Zero;
        return Task.WhenAll(iconViews.Zip(results, (cell, result) => cell.UpdateIcon(result)));
    }

    public void SetGachaPointText(int before, int after, string? path)
    {
        bool hasPoints = before >= 0 || after >= 0;
        GachaPointWindow.SetActive(hasPoints);
        (point_before.Text, point_after.Text) = ($"{before}", $"{after}");
        if (hasPoints)
            GachaPointIcon.UpdateRender(path).Forget();
    }

    /// <param name="trade">The option to draw again; null if there is none.</param>
    public void SettingResultButton(GachaDetailModel? trade, bool isTutorial)
    {
        foreach ((int place, ButtonWrapper button) in btns.Index())
        {
            int look = isTutorial ? 1 - place : place;
            button.UpdateText((isTutorial ? btnText_tutorial : btnText_common)[place]);
            button.Object.Get<Image>()!.Sprite = BtnSprites[look];
            button.UpdateTextColor(BtnTextColors[look]);
        }
        ButtonWrapper again = btns[(int)GachaResultButtonType.Repeat];
        again.Object.SetActive(trade is not null && CanRepeat(trade));
        PriceRoot.SetActive(again.Object.ActiveSelf && !isTutorial);
        RemainCountRoot.SetActive(trade is { StockCount: >= 0, RemainExecCount: > 0 });
        if (trade is not null)
            (PriceText.Text, RemainCountText.Text) = (PriceOf(trade), $"残り{trade.RemainExecCount}回");
        btnParentObject.SetActive(false);
    }

    static string PriceOf(GachaDetailModel trade) =>
        trade.UseItemCount < 1 ? "無料" : $"{trade.CostItemData.item_name}×{trade.UseItemCount}";

    /// <summary>Shows the cards without their animation, because the player has seen it before.</summary>
    public void EndEntry()
    {
        foreach (
            TimelinePlayer entry in Object
                .GetAllInChildren<TimelinePlayer>()
                .Where(player => player is { PlaysOnEnable: true, Loop: false })
        )
            entry.Time = entry.Duration;
        // The jump to the end of the animations would start their sparks again, so stop the sparks.
        Object.GetAllInChildren<Burst>().ForEach(sparks => sparks.Stop());
    }

    /// <summary>Shows the cards with their animation, and then the buttons.</summary>
    public async Task ResutltAnimPlay(CancellationToken stop)
    {
        Object.SetActive(true);
        await Clock.Delay(appearance, stop);
        btnParentObject.SetActive(true);
        guard.Begin();
    }

    /// <summary>
    /// Returns whether to offer another draw. With a stock, it is offered until the stock is used up. Otherwise it is offered until all
    /// limits are reached, and the server checks each single limit.
    /// </summary>
    static bool CanRepeat(GachaDetailModel trade) =>
        trade.StockCount >= 0
            ? trade.RemainExecCount > 0
            : trade is { DailyLimit: < 0, Limit: < 0 } || trade.DailyExecCount < trade.DailyLimit || trade.ExecCount < trade.Limit;
}
