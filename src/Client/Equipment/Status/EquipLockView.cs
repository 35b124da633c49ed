namespace VEM.Equipment;

/// <summary>The buttons that lock and unlock a piece. Only the one that changes something is visible.</summary>
[FromTemplate]
public sealed class EquipLockView : Component
{
    ButtonWrapper unlockButton = null!;
    ButtonWrapper lockButton = null!;

    public Observable<Unit> OnClick => unlockButton.OnClick.Merge(lockButton.OnClick);

    public void Initialize()
    {
        unlockButton.Initialize();
        lockButton.Initialize();
    }

    public void ChangeButton(bool isLock)
    {
        unlockButton.Object.SetActive(isLock);
        lockButton.Object.SetActive(!isLock);
    }
}
