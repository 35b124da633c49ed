namespace VEM.Profile;

/// <summary>The model of a scene of two sub-screens: its own, and the detail of a lent character.</summary>
public abstract class RentalHostModel<TType>(TType top, TType detail, PreviewSource source) : IModel, IRentalHost, IDisposable
    where TType : struct, Enum
{
    public ReactiveProperty<TType> Type { get; } = new(top);
    public DetailPreview Preview { get; private set; } = new(source);

    public void ShowRentalChara(string openId)
    {
        Preview = Preview with { OpenId = openId, Back = () => Type.Value = top };
        Type.Value = detail;
    }

    public void Dispose()
    {
        Type.Dispose();
        GC.SuppressFinalize(this);
    }
}
