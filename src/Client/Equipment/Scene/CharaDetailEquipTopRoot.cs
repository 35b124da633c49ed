namespace VEM.Equipment;

/// <summary>What a screen that hosts the choice of a character's equipment hands to it, in order to hear of its end.</summary>
public sealed class CharaDetailEquipTopRoot(Action<bool> onEnd)
{
    /// <param name="isChanged">The server has changed what somebody wears.</param>
    public void SetEnd(bool isChanged) => onEnd(isChanged);
}
