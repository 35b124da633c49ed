namespace VEM.Battle;

/// <summary>The base of the screens after a fight. They end with the choice between continuing and another battle.</summary>
abstract class BattleAftermath(BattleEnding ending) : ActionPresenter
{
    protected BattleEnding Ending => ending;

    protected RetryCost RematchCost => RetryCost.Of(ending, GameManager.Instance.SaveManager.PrefersChallengeItem);

    /// <param name="retry">The price of another battle; null if a rematch isn't possible.</param>
    /// <returns>Whether the player wants to fight again.</returns>
    protected async Task<bool> ResultEndView(ResultEnd end, RetryCost? retry)
    {
        var choice = new TaskCompletionSource<bool>();
        end.Show(retry);
        On(end.OnClickNext, () => choice.TrySetResult(false), MenuSe.Next);
        On(end.OnClickRematch, Rematch, MenuSe.Next);
        return await choice.Task.WaitAsync(Gone);

        async Task Rematch()
        {
            if (retry is not { LacksStamina: true })
            {
                choice.TrySetResult(true);
                return;
            }
            await new StaminaRefill(this, GoToShop).Run();
            // Don't start the battle yet: the player first sees the new stamina, and must press the button again.
            retry = retry with { Held = RepositoryClient.Envelope!.user_data.stamina };
            end.Show(retry);
        }
    }

    async Task GoToShop()
    {
        await LoadingController.Show(new LoadingModel(LoadingType.Full));
        await SceneController.OnEnd(
            new SceneModel(
                new PresenterModel(Presenter.Shop, new ShopPresenterElementModel(ShopType.Purchase)),
                ending.WayBack,
                isRelease: true
            )
        );
        Abandon();
    }
}
