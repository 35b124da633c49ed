namespace VEM.Engine;

/// <summary>A component that is animated after the updates of a frame and before its late updates.</summary>
public interface IAnimated
{
    void Advance(float gameSeconds, float realSeconds);
}
