namespace VEM.Engine;

/// <summary>A component whose content has a size. Its object gets that size if the template gives it none.</summary>
public interface IOwnSize
{
    void TakeOwnSize();
}
