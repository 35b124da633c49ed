namespace VEM.Character;

/// <summary>The base of tabs on which the player chooses materials that fill a gauge.</summary>
public abstract class ExpTabPresenter<TPage, TTab>(
    CharaDetailTabType type,
    string pageTemplate,
    CharaDetailModel model,
    CharaDetailView view,
    IDetailHost host
) : GrowthTabPresenter<TPage>(type, pageTemplate, model, view, host)
    where TPage : ExpTabView
    where TTab : ExpTabModel
{
    TTab tab = null!;

    /// <summary>Creates the model from the server's last answer. No materials are chosen in it.</summary>
    protected abstract TTab CreateModel();

    /// <summary>Returns whether the player agrees to use the materials. Override this to ask the player.</summary>
    protected virtual Task<bool> Agrees(TTab chosen) => Task.FromResult(true);

    /// <summary>Sends the request that uses the chosen materials.</summary>
    protected abstract Task Send(TTab chosen);

    /// <summary>Celebrates a new level, after the gauge has been animated, and draws the new state.</summary>
    protected abstract Task CelebrateLevel(TTab chosen);

    protected override void UpdateView() => Page.UpdateView(tab = CreateModel());

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(Page.OnClickItemBtn, press => Choose(() => tab.Choice.Press(press.Row, press.Button)), Se.Select);
        On(Page.OnClickAuto, () => Choose(tab.SetUseCountsAuto), Se.Select);
        On(Page.OnClickReset, () => Choose(tab.Choice.ResetUseCount), Se.Cancel);
        On(Page.OnClickItemIcon, row => OpenRewardDetail(tab.Choice.Materials[row].Detail), Se.Select);
        // The materials are usually used without a question, so the button ignores taps that were meant for a popup.
        On(Page.OnClickExec.Where(_ => view.Guard.HasPaused), () => Exec(tab), Se.Decide);
    }

    void Choose(Action change)
    {
        change();
        Page.UpdateChoice(tab);
    }

    async Task Exec(TTab chosen)
    {
        if (!await Agrees(chosen))
            return;
        await Send(chosen);
        await Task.WhenAll(HideLoading(), Page.GageAnim(chosen.Choice));
        StopIfOver();
        if (chosen.GainsLevel)
        {
            await CelebrateLevel(chosen);
            return;
        }
        Draw();
        await Page.CountUpEff.PlayAsync();
    }
}
