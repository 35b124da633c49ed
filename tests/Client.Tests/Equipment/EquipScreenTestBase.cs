using VEM.Server;

namespace VEM.Tests.Equipment;

/// <summary>A test in the equipment scene. The player has already come far in the game, and has read the guides.</summary>
public abstract class EquipScreenTestBase : IDisposable
{
    protected const string Refused = "混雑しています。";

    protected readonly PlayHost play = new();

    protected EquipScreenTestBase()
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.EquipList, true);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.EquipSell, true);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.EquipStreng, true);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.EquipLimitBreak, true);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.EquipAwakeAndResonace, true);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.EquipEnchant, true);
    }

    public void Dispose()
    {
        play.Dispose();
        GC.SuppressFinalize(this);
    }

    protected EquipmentBook Book => play.Player.Get<EquipmentBook>();

    /// <summary>The list on the current screen.</summary>
    protected ListView List => play.Find<ListView>()!;

    /// <summary>The visible cells, in the order of their rows.</summary>
    protected SceneObject[] Cells => [.. List.GetItemViews().Select(cell => cell.Object).Where(cell => cell.IsActive)];

    /// <summary>Returns the indexes of the cells that show this mark.</summary>
    protected int[] CellsWith(string mark) => [.. Cells.Index().Where(cell => Shows(cell.Item, mark)).Select(cell => cell.Index)];

    protected static bool Shows(SceneObject within, string name) =>
        within.IsActive && (within.Name == name || within.Children.Any(child => Shows(child, name)));

    protected string Text(string name) => StageSearch.TextOf(play.Find(name)!)!;

    protected bool IsOn(string button) => !Shows(play.Find(button)!.GetInParents<ButtonWrapper>()!.Object, "GrayPanel");

    protected void TapCell(int place)
    {
        play.Host.Tap(StageSearch.MiddleOf(Cells[place]));
        play.Settle();
    }

    /// <summary>Makes these pieces the player's only equipment.</summary>
    protected void Own(params OwnedEquipment[] pieces) =>
        play.Arrange(call =>
            call.Player.Get<EquipmentBook>().Pieces = [.. pieces.Select((piece, place) => piece with { Serial = place + 1 })]
        );

    protected void Refuse(ApiName refused) => play.Refuse(refused, Refused);

    protected void ReadNotice(string text)
    {
        play.WaitFor(text);
        play.Server.Interfere = null;
        play.Back();
        Assert.Equal(0, PopupController.GetPopupLength());
    }
}
