namespace VEM.Engine;

/// <summary>A running component that moves by itself, after the updates of a frame and before its late updates.</summary>
public interface IAnimated
{
    void Advance(float gameSeconds, float realSeconds);
}
