namespace VEM.Gacha;

/// <summary>The values are the places in the view's list of buttons.</summary>
public enum GachaResultButtonType
{
    ReturnTop,
    Repeat,
}

/// <summary>All that a draw has brought, the points that it has earned, and the ways on.</summary>
[FromTemplate]
public sealed class GachaResultView : Component
{
    const float SingleScale = 1.8f;

    static readonly string[] btnText_common = ["ガチャトップへ", "もう一度引く"];
    static readonly string[] btnText_tutorial = ["確定", "引き直す"];
    static readonly TimeSpan appearance = TimeSpan.FromSeconds(1);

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

    /// <summary>The looks of the two buttons in normal play; the tutorial swaps them.</summary>
    public Sprite[] BtnSprites { get; set; } = [];
    public SKColor[] BtnTextColors { get; set; } = [];

    public Observable<Unit> OnClick(GachaResultButtonType button) => btns[(int)button].OnClick;

    /// <summary>The character on the touched card.</summary>
    public Observable<int> OnClickCard => iconViews.Select(cell => cell.OnClick).Merge().Select(touch => touch.Id);

    /// <summary>Fills as many cards as there are places; ends when their pictures are there.</summary>
    public Task SetIcons(IReadOnlyList<GachaEmissionModel> results)
    {
        foreach ((int place, GachaResultIconView cell) in iconViews.Index())
            cell.Object.SetActive(place < results.Count);
        // A single card stands large in the middle.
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

    /// <param name="trade">The way to draw again; null where there is none.</param>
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
        // A button that is alone stands in the middle.
        btns[(int)GachaResultButtonType.ReturnTop].Place.AnchoredPosition = again.Object.ActiveSelf
            ? -again.Place.AnchoredPosition
            : Vector2.Zero;
        PriceRoot.SetActive(again.Object.ActiveSelf && !isTutorial);
        RemainCountRoot.SetActive(trade is { StockCount: >= 0, RemainExecCount: > 0 });
        if (trade is not null)
            (PriceText.Text, RemainCountText.Text) = (PriceOf(trade), $"残り{trade.RemainExecCount}回");
        btnParentObject.SetActive(false);
    }

    static string PriceOf(GachaDetailModel trade) =>
        trade.UseItemCount < 1 ? "無料" : $"{trade.CostItemData.item_name}×{trade.UseItemCount}";

    /// <summary>Shows the cards as they were left, for a player who comes back to them.</summary>
    public void EndEntry()
    {
        foreach (
            TimelinePlayer entry in Object
                .GetAllInChildren<TimelinePlayer>()
                .Where(player => player is { PlaysOnEnable: true, Loop: false })
        )
            entry.Time = entry.Duration;
        // The end of a clip shows its sparks, which would fly again.
        Object.GetAllInChildren<Burst>().ForEach(sparks => sparks.Stop());
    }

    /// <summary>Deals the cards; the buttons follow.</summary>
    public async Task ResutltAnimPlay(CancellationToken stop)
    {
        Object.SetActive(true);
        await Clock.Delay(appearance, stop);
        btnParentObject.SetActive(true);
    }

    /// <summary>Of two limits, one that is not reached is enough here; the server has the last word.</summary>
    static bool CanRepeat(GachaDetailModel trade) =>
        trade.StockCount >= 0
            ? trade.RemainExecCount > 0
            : trade is { DailyLimit: < 0, Limit: < 0 } || trade.DailyExecCount < trade.DailyLimit || trade.ExecCount < trade.Limit;
}
