namespace VEM.Character;

public sealed class SisterDetailModel : DetailModel<SisterModel>
{
    /// <inheritdoc cref="DetailModel{T}.Shown"/>
    public SisterModel Sister => Shown;
}
