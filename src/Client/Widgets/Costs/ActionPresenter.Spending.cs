namespace VEM.SceneManagement;

// The last materials of experience.
public abstract partial class ActionPresenter
{
    /// <summary>Newcomers spend all they have on the first thing they open, so they are asked until they have said yes once.</summary>
    /// <param name="others">For whom nothing would be left.</param>
    /// <param name="answer">Remembers the yes.</param>
    protected async Task<bool> AgreesToSpend(ExpPreview choice, string others, SaveManager.Key answer, string things = "強化素材")
    {
        SaveManager save = GameManager.Instance.SaveManager;
        if (!choice.SpendsAll || save.GetValue(answer) > 0)
            return true;
        if (!await CheckDialogPopup("確認", $"持っている{things}をすべて使います。\n{others}の分は残りませんが、よろしいですか？"))
            return false;
        save.SetValue(answer, 1);
        save.Save();
        return true;
    }
}
