using static SDL.SDL_EventType;
using static SDL.SDL_Keycode;

namespace Brindlemark.Desktop;

public sealed unsafe partial class Host
{
    private static Key KeyFor(SDL_Keycode code, bool isCommand) => code switch
    {
        SDLK_ESCAPE or SDLK_AC_BACK => Key.Escape,
        SDLK_RETURN or SDLK_KP_ENTER => Key.Enter,
        SDLK_BACKSPACE => Key.Backspace,
        SDLK_DELETE => Key.Delete,
        SDLK_LEFT => Key.Left,
        SDLK_RIGHT => Key.Right,
        SDLK_UP => Key.Up,
        SDLK_DOWN => Key.Down,
        SDLK_HOME => Key.Home,
        SDLK_END => Key.End,
        SDLK_A when isCommand => Key.SelectAll,
        SDLK_C when isCommand => Key.Copy,
        SDLK_X when isCommand => Key.Cut,
        SDLK_V when isCommand => Key.Paste,
        _ => Key.Other,
    };

    private void Handle(SDL_Event happening)
    {
        stillFrames = 0;
        switch (happening.Type)
        {
            case SDL_EVENT_QUIT or SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                Device.Current.RequestQuit();
                break;
            case SDL_EVENT_WINDOW_MINIMIZED or SDL_EVENT_WINDOW_HIDDEN:
                SetMinimised(true);
                break;
            case SDL_EVENT_WINDOW_RESTORED or SDL_EVENT_WINDOW_SHOWN or SDL_EVENT_WINDOW_MAXIMIZED:
                SetMinimised(false);
                break;
            case SDL_EVENT_WINDOW_EXPOSED or SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                stage.RedrawAll();
                break;
            case SDL_EVENT_WINDOW_FOCUS_LOST:
                stage.Pointer.Cancel();
                break;
            case SDL_EVENT_WINDOW_MOUSE_LEAVE:
                stage.Pointer.LeaveWindow();
                break;
            case SDL_EVENT_MOUSE_MOTION:
                stage.Pointer.Move(OnCanvas(happening.motion.x, happening.motion.y));
                break;
            case SDL_EVENT_MOUSE_BUTTON_DOWN when happening.button.Button == SDLButton.SDL_BUTTON_LEFT:
                stage.Pointer.Press(OnCanvas(happening.button.x, happening.button.y));
                break;
            case SDL_EVENT_MOUSE_BUTTON_UP when happening.button.Button == SDLButton.SDL_BUTTON_LEFT:
                stage.Pointer.Release(OnCanvas(happening.button.x, happening.button.y));
                break;
            case SDL_EVENT_MOUSE_WHEEL:
                var wheel = happening.wheel;
                stage.Pointer.Wheel(OnCanvas(wheel.mouse_x, wheel.mouse_y), new(wheel.x, -wheel.y));
                break;
            case SDL_EVENT_TEXT_INPUT:
                stage.Type(happening.text.GetText() ?? "");
                break;
            case SDL_EVENT_KEY_DOWN when !happening.key.repeat || stage.Focus is not null:
                HandleKey(happening.key.key, happening.key.mod);
                break;
        }
    }

    private void HandleKey(SDL_Keycode code, SDL_Keymod held)
    {
        if (code == SDLK_F11 || (code == SDLK_RETURN && (held & SDL_Keymod.SDL_KMOD_ALT) != 0))
            window.ToggleFullScreen();
        else if (code is SDLK_PAGEDOWN or SDLK_PAGEUP)
            OnPageKey?.Invoke(code == SDLK_PAGEDOWN ? 1 : -1);
        else
        {
            var isCommand = (held & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0;
            stage.PressKey(KeyFor(code, isCommand), withShift: (held & SDL_Keymod.SDL_KMOD_SHIFT) != 0);
        }
    }

    private Vector2 OnCanvas(float x, float y) => stage.PixelsToCanvas(new Vector2(x, y) * window.Density);
}
