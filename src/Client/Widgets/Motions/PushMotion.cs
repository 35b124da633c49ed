namespace VEM.Widgets;

/// <summary>The animation of everything that can be pressed: it shrinks, and springs back at the release.</summary>
readonly struct PushMotion(SceneObject scene, float restScale, float seconds, float pressedPart = 0.9f)
{
    static MotionPlayer Motion => GameLoop.Current.Motion;

    float Pressed => restScale * pressedPart;

    public void Press(bool realTime)
    {
        Motion.Stop(scene);
        Move(scene.Place.LocalScale.X, Pressed, realTime);
    }

    /// <summary>Springs back from the smallest size, so that even a short tap is visible.</summary>
    public void Release(bool realTime)
    {
        Motion.Stop(scene);
        scene.Place.LocalScale = new Vector3(Pressed);
        Move(Pressed, restScale, realTime);
    }

    /// <summary>Springs back from the current size.</summary>
    public void Leave(bool realTime)
    {
        Motion.Stop(scene);
        Move(scene.Place.LocalScale.X, restScale, realTime);
    }

    public void Rest()
    {
        Motion.Stop(scene);
        scene.Place.LocalScale = new Vector3(restScale);
    }

    void Move(float from, float to, bool realTime)
    {
        Place place = scene.Place;
        Motion.Play(scene, from, to, new TweenSettings(seconds, RealTime: realTime), scale => place.LocalScale = new Vector3(scale));
    }
}
