namespace VEM.Engine;

/// <summary>A component whose content has a size; its object takes it where a template gives none.</summary>
public interface IOwnSize
{
    void TakeOwnSize();
}
