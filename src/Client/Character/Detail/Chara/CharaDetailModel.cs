namespace VEM.Character;

public sealed class CharaDetailModel : DetailModel<UnitModel>
{
    /// <inheritdoc cref="DetailModel{T}.Shown"/>
    public UnitModel Unit => Shown;
}
