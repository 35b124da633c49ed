namespace VEM.Battle;

// The end view: on, or once more.
abstract partial class ZORBattleResultBase
{
    protected RetryCost RematchCost =>
        RetryCost.Of(Ending, prefersItem: GameManager.Instance.SaveManager.GetValue(SaveManager.Key.IsChallengeUseItem) == 1);

    /// <param name="retry">What another battle costs; none where there is no rematch.</param>
    /// <returns>Whether the player wants to fight again.</returns>
    protected async Task<bool> ResultEndView(RetryCost? retry)
    {
        var choice = new TaskCompletionSource<bool>();
        View.Score.ShowEndRank();
        View.End.Show(retry);
        On(View.End.OnClickNext, () => choice.TrySetResult(false), MenuSe.Next);
        On(View.End.OnClickRematch, Rematch, MenuSe.Next);
        return await choice.Task.WaitAsync(Alive);

        async Task Rematch()
        {
            if (retry is not { LacksStamina: true })
            {
                choice.TrySetResult(true);
                return;
            }
            await PopupStaminaView(GoToShop);
            // The player presses again, having seen what it costs now.
            retry = retry with { Held = RepositoryClient.Envelope!.user_data.stamina };
            View.End.Show(retry);
        }
    }

    async Task GoToShop()
    {
        await LoadingController.Show(new LoadingModel(LoadingType.Full));
        await SceneController.OnEnd(
            new SceneModel(
                new PresenterModel(Presenter.Shop, new ShopPresenterElementModel(ShopType.Purchase)),
                Ending.WayBack,
                isRelease: true
            )
        );
        Abandon();
    }
}
