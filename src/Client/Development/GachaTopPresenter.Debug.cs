using VEM.Development;

namespace VEM.Gacha;

// The debug button of the gacha screen, with which testers choose the characters that they get.
public sealed partial class GachaTopPresenter
{
    partial void SubscribeDebug()
    {
        view.DebugButton.Object.SetActive(ClientSettings.Current.AllowsDebugDraw);
        if (ClientSettings.Current.AllowsDebugDraw)
            On(view.DebugButton.OnClick, DrawNamed);
    }

    async Task DrawNamed()
    {
        int[]? named = null;
        var settings = new PopupGachaTopDebugSettingModel(PopupLayer.First, PopupButtons.Cross, autoHide: true)
        {
            SelectCompleted = (_, ids) => named = [.. ids],
        };
        await Ask<PopupGachaTopDebugSettingPresenter>(settings);
        if (named is null)
            return;
        root.InjectGachaResult(await Fetch(ApiName.DebugGachaExec, new GachaDebugExecutionRequestEntity { unit_id_list = named }));
        await ShowResult();
    }
}
