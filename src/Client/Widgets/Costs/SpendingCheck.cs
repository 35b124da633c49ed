namespace VEM.Widgets;

/// <summary>Asks before the last experience materials are spent.</summary>
public sealed class SpendingCheck(ActionPresenter owner) : ActionPart(owner)
{
    /// <summary>
    /// Returns whether the player agrees to the choice. The player is only asked if the choice uses up all materials, because new players
    /// tend to spend everything on the first thing that they open. After the first "yes" the question isn't asked again.
    /// </summary>
    /// <param name="others">The characters or the equipment for which no material would be left, as the question names them.</param>
    /// <param name="answer">The key under which the first yes is saved.</param>
    public async Task<bool> Agrees(ExpPreview choice, string others, SaveManager.Key answer, string things = "強化素材")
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
